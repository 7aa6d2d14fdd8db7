import { XP_REWARDS, type Level } from '@/data/levels';
import { NTO_TO_PLACE_ID } from '@/data/sites/placeIds';
import { siteById } from '@/data/sites';
import type { NTOGroup } from '@/data/sites/groups';
import { boosted, checkinXP, REFUSALS } from '@/rules/checkin';
import { distanceMetres } from '@/rules/distance';
import {
  dayOf,
  newsOf,
  unpaidOf,
  withUnsettled,
  withVisit,
  type Progress,
  type Total,
  type Win,
} from '@/rules/progress';
import { currentPosition, type Fix, locationAllowed } from '@/services/phone/location';
import type { CheckinAnswer } from '@/services/server/progress';
import { signedInPlayer } from '@/stores/useAuthStore';
import { MESSAGES } from '@/data/messages';

import type { AccountLine } from './accountLine';
import { allRead, saveAll } from './kept';
import { activeMultiplier } from './shopValues';

export interface CheckinResult {
  success: boolean;
  xpEarned: number;
  totalXP: number;
  level: Level;
  isFirstVisit: boolean;
  /** Why it was refused, for the player. */
  error?: string;
  /** Metres to the site, if the position is known. */
  distance?: number;
}

/** Without an id, a reward can be paid any number of times. */
export type NewWin = Omit<Win, 'id'> & { id?: string };

/** Pays several rewards in one change of the state. A reward whose id has been paid before pays nothing. */
export type CreditXP = (rewards: NewWin | readonly NewWin[], reason?: string) => Promise<void>;

interface Parts {
  get(): Progress & Total & { credit: CreditXP };
  set(change: Partial<Progress>): void;
  account: AccountLine;
}

const warn = (error: unknown) => console.warn('Check-in:', error);

export const newCreditId = () =>
  `${Math.random().toString(36).slice(2)}${Math.random().toString(36).slice(2)}`;

export const withBooster = (xp: number): number => boosted(xp, activeMultiplier());

export const groupWin = ({ id, bonusXP }: NTOGroup): Win => ({
  id: `group:${id}`,
  xp: withBooster(bonusXP),
  groupId: id,
});

/**
 * A visit pays once a day, even when it is removed and made again. The first one pays more. The server uses the same ids:
 * it may have decided a visit whose answer was lost, or the same visit of another phone.
 */
const visitId = (siteId: number, now: Date) => `visit:${siteId}:${dayOf(now)}`;
const firstVisitId = (siteId: number) => `first-visit:${siteId}`;

function getVisitRewards(siteId: number, isFirstVisit: boolean, id: string): Win[] {
  const visit = withBooster(checkinXP(siteId, false));
  const bonus = withBooster(checkinXP(siteId, isFirstVisit)) - visit;
  const rewards: Win[] = [{ id, xp: visit, siteId }];
  return bonus ? [...rewards, { id: firstVisitId(siteId), xp: bonus }] : rewards;
}

/** One press of the check-in button. */
interface Attempt {
  siteId: number;
  player: string | undefined;
  isFirstVisit: boolean;
  creditId: string;
  /** Undefined until it has been measured. */
  position?: Fix;
}

/** The server decides a check-in. Without a network, or when its answer does not come in time, the phone does. */
export function checkInWith({ get, set, account }: Parts) {
  function result({ isFirstVisit }: Attempt, outcome: Partial<CheckinResult>): CheckinResult {
    const { totalXP, level } = get();
    return { success: false, xpEarned: 0, totalXP, level, isFirstVisit, ...outcome };
  }

  /** A player who may be near enough, as far as the phone can tell, is not sent away but asked to measure again. */
  function tooFar(attempt: Attempt, distance: number, error: string): CheckinResult {
    const nearest = distance - (attempt.position?.error ?? 0);
    return nearest > XP_REWARDS.MAX_CHECKIN_DISTANCE
      ? result(attempt, { error, distance })
      : result(attempt, { error: REFUSALS.noPosition });
  }

  async function acceptAnswer(attempt: Attempt, answer: CheckinAnswer): Promise<CheckinResult> {
    const { siteId, player, creditId } = attempt;
    const { success, error = REFUSALS.notThere, distance, totalXP } = answer;
    if (!success)
      return distance === undefined ? result(attempt, { error }) : tooFar(attempt, distance, error);
    if (!player || signedInPlayer() !== player) return result(attempt, { error: REFUSALS.noPosition });
    const now = get();
    set({
      ...withVisit(now, [siteId, ...newsOf(answer.visited, now)], new Date()),
      // Otherwise a visit that is removed, and made again without a network, would pay again.
      paid: new Set([...now.paid, creditId, firstVisitId(siteId)]),
      ...(totalXP !== undefined && { player, accountXP: totalXP }),
    });
    // The account has this visit, so the phone must not decide it again when it cannot write.
    await saveAll().catch(warn);
    const { xpEarned = XP_REWARDS.VISIT, isFirstVisit = attempt.isFirstVisit } = answer;
    return result(attempt, { success: true, xpEarned, isFirstVisit, distance });
  }

  /** Undefined when the server does not answer. */
  async function decideOnServer(
    attempt: Attempt,
    player: string,
    placeId: string,
  ): Promise<CheckinResult | undefined> {
    const { siteId, creditId } = attempt;
    try {
      if (!(await locationAllowed())) return result(attempt, { error: REFUSALS.notAllowedOnline });
      const position = await currentPosition();
      attempt.position = position;
      // Written before the server is asked: if the app is killed now, the next merge pays what the visit brings.
      set({ unsettled: withUnsettled(get().unsettled, { player, siteId }) });
      await saveAll().catch(warn);
      return await account.askServer({ player, placeId, position, creditId }, (answer) =>
        acceptAnswer(attempt, answer),
      );
    } catch (error) {
      // A phone that could not find its position just now would not find it a moment later either.
      if (!attempt.position) return result(attempt, { error: REFUSALS.noPosition });
      const reason = error instanceof Error ? error.message : error;
      console.warn('Supabase checkin failed, falling back to local:', reason);
      return undefined;
    }
  }

  async function decideOnPhone(attempt: Attempt): Promise<CheckinResult> {
    const { siteId, player, isFirstVisit, creditId } = attempt;
    const site = siteById(siteId);
    let distance: number | undefined;
    if (site) {
      try {
        if (!attempt.position && !(await locationAllowed()))
          return result(attempt, { error: REFUSALS.notAllowed });
        attempt.position ??= await currentPosition();
      } catch {
        return result(attempt, { error: REFUSALS.noPosition });
      }
      distance = distanceMetres(attempt.position, site);
      if (distance > XP_REWARDS.MAX_CHECKIN_DISTANCE)
        return tooFar(attempt, distance, REFUSALS.tooFar(distance));
    }
    if (signedInPlayer() !== player) return result(attempt, { error: REFUSALS.noPosition });
    const rewards = unpaidOf(get(), getVisitRewards(siteId, isFirstVisit, creditId));
    // A visit counts even when it pays nothing any more.
    set(withVisit(get(), [siteId], new Date()));
    const xpEarned = rewards.reduce((sum, { xp }) => sum + xp, 0);
    // The visit is valid even when the phone cannot write it down yet.
    await get()
      .credit(rewards, site?.name ?? MESSAGES.gains.visit)
      .catch(warn);
    return result(attempt, { success: true, xpEarned, distance });
  }

  return async function checkIn(siteId: number): Promise<CheckinResult> {
    const player = signedInPlayer();
    await allRead().catch(warn);
    const placeId = NTO_TO_PLACE_ID[siteId];
    const isFirstVisit = !get().visitedIds.has(siteId);
    const attempt: Attempt = { siteId, player, isFirstVisit, creditId: visitId(siteId, new Date()) };
    const decided = player && placeId ? await decideOnServer(attempt, player, placeId) : undefined;
    return decided ?? decideOnPhone(attempt);
  };
}
