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
  /** Why it was refused, in words for the traveller. */
  error?: string;
  /** Metres to the site, when measured. */
  distance?: number;
}

/** A win without a name of its own may leave out the id. */
export type NewWin = Omit<Win, 'id'> & { id?: string };

/** Several wins are credited at once. What has a name and was paid before pays nothing. */
export type CreditXP = (wins: NewWin | readonly NewWin[], reason?: string) => Promise<void>;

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
 * A visit pays once a day, also when it is taken back and made again, and the first one pays more. The server names them
 * so too: it may have heard a question whose answer got lost, or decided the same visit of another phone.
 */
const visitId = (siteId: number, now: Date) => `visit:${siteId}:${dayOf(now)}`;
const firstVisitId = (siteId: number) => `first-visit:${siteId}`;

function visitWins(siteId: number, isFirstVisit: boolean, id: string): Win[] {
  const visit = withBooster(checkinXP(siteId, false));
  const bonus = withBooster(checkinXP(siteId, isFirstVisit)) - visit;
  const wins: Win[] = [{ id, xp: visit, siteId }];
  return bonus ? [...wins, { id: firstVisitId(siteId), xp: bonus }] : wins;
}

/**
 * The check-in. Where there is a network the server decides it; else, or when its answer does not come, the phone does.
 */
export function checkInWith({ get, set, account }: Parts) {
  return async function checkIn(siteId: number): Promise<CheckinResult> {
    const player = signedInPlayer();
    await allRead().catch(warn);
    const placeId = NTO_TO_PLACE_ID[siteId];
    const site = siteById(siteId);
    const isFirstVisit = !get().visitedIds.has(siteId);
    const creditId = visitId(siteId, new Date());
    let position: Fix | undefined;

    const result = (outcome: Partial<CheckinResult>): CheckinResult => {
      const { totalXP, level } = get();
      return { success: false, xpEarned: 0, totalXP, level, isFirstVisit, ...outcome };
    };

    /** Who may be standing there all the same is not told to walk on: the satellites have not found them yet. */
    function tooFar(distance: number, error: string): CheckinResult {
      const nearest = distance - (position?.error ?? 0);
      return nearest > XP_REWARDS.MAX_CHECKIN_DISTANCE
        ? result({ error, distance })
        : result({ error: REFUSALS.noPosition });
    }

    async function accept(answer: CheckinAnswer): Promise<CheckinResult> {
      const { success, error = REFUSALS.notThere, distance, totalXP } = answer;
      if (!success) return distance === undefined ? result({ error }) : tooFar(distance, error);
      if (!player || signedInPlayer() !== player) return result({ error: REFUSALS.noPosition });
      const now = get();
      set({
        ...withVisit(now, [siteId, ...newsOf(answer.visited, now)], new Date()),
        // Else a visit that is taken back, and made again without a network, would pay again.
        paid: new Set([...now.paid, creditId, firstVisitId(siteId)]),
        ...(totalXP !== undefined && { player, accountXP: totalXP }),
      });
      // The account has this visit, so a phone that cannot write must not decide it once more.
      await saveAll().catch(warn);
      const { xpEarned = XP_REWARDS.VISIT, isFirstVisit: isFirst = isFirstVisit } = answer;
      return result({ success: true, xpEarned, isFirstVisit: isFirst, distance });
    }

    if (player && placeId) {
      try {
        if (!(await locationAllowed())) return result({ error: REFUSALS.notAllowedOnline });
        position = await currentPosition();
        // Written before the server hears of it: when the app is killed now, the next merge pays what the visit brings.
        set({ unsettled: withUnsettled(get().unsettled, { player, siteId }) });
        await saveAll().catch(warn);
        return await account.askServer({ player, placeId, position, creditId }, accept);
      } catch (error) {
        // A phone that found no satellites finds none a moment later either.
        if (!position) return result({ error: REFUSALS.noPosition });
        const reason = error instanceof Error ? error.message : error;
        console.warn('Supabase checkin failed, falling back to local:', reason);
      }
    }

    let distance: number | undefined;
    if (site) {
      try {
        if (!position && !(await locationAllowed())) return result({ error: REFUSALS.notAllowed });
        position ??= await currentPosition();
      } catch {
        return result({ error: REFUSALS.noPosition });
      }
      distance = distanceMetres(position, site);
      if (distance > XP_REWARDS.MAX_CHECKIN_DISTANCE) {
        return tooFar(distance, REFUSALS.tooFar(distance));
      }
    }
    if (signedInPlayer() !== player) return result({ error: REFUSALS.noPosition });
    const wins = unpaidOf(get(), visitWins(siteId, isFirstVisit, creditId));
    // Also when it pays nothing any more.
    set(withVisit(get(), [siteId], new Date()));
    const xpEarned = wins.reduce((sum, { xp }) => sum + xp, 0);
    // As with the server's word: whoever stands there has been there, even when the phone cannot write it down yet.
    await get()
      .credit(wins, site?.name ?? MESSAGES.gains.visit)
      .catch(warn);
    return result({ success: true, xpEarned, distance });
  };
}
