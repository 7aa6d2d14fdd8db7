import { MEDAL_TIERS, MEDAL_XP, type MedalTier } from '@/rules/medals';
import {
  isString,
  isListOf,
  parseJson,
  readText,
  removeKeys,
  hasShape,
  writeJson,
  type TypeGuard,
} from '@/services/storage';
import { createTaskQueue } from '@/services/tasks';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { RESULT_MESSAGES } from '@/data/resultMessages';

/** The route's page saves this for the home page, which celebrates the medal again. */
export type PendingMedalReveal = { tier: MedalTier; routeId: string; routeName: string; badgeName: string };

const PENDING = 'pending-medal-reveal';
const paidKey = (routeId: string) => `route-medals-seen-${routeId}` as const;
const MISSION_SHOWN = 'mission-complete-shown';

const isTier: TypeGuard<MedalTier> = (value): value is MedalTier => MEDAL_TIERS.includes(value as MedalTier);
const isPending = hasShape<PendingMedalReveal>({
  tier: isTier,
  routeId: isString,
  routeName: isString,
  badgeName: isString,
});

export type MedalAward = {
  /** The highest new medal. */
  tier?: MedalTier;
  /** The route is complete, and this has not been celebrated yet. */
  missionComplete: boolean;
};

type Route = { id: string; name: string; badge?: { name: string } };

const NO_AWARD: MedalAward = { missionComplete: false };

/**
 * Pays the medals of a route, and returns what this phone has not celebrated before. When the phone cannot be read or
 * written, it returns nothing, and the next call tries again.
 */
export const awardMedals = (route: Route, reached: readonly MedalTier[]): Promise<MedalAward> =>
  enqueue(() => award(route, reached));

const enqueue = createTaskQueue();

async function award(route: Route, reached: readonly MedalTier[]): Promise<MedalAward> {
  try {
    const key = paidKey(route.id);
    const stored = await readText(key);
    const paid = parseJson<string[] | null>(stored, isListOf(isString), null);
    if (stored && !paid) {
      // An invalid record does not say what has been paid. It is replaced, and nothing is paid this time.
      await writeJson(key, reached.includes('gold') ? [...reached, MISSION_SHOWN] : reached);
      return NO_AWARD;
    }
    const before = paid ?? [];
    const newMedals = reached.filter((tier) => !before.includes(tier));
    const missionComplete = reached.includes('gold') && !before.includes(MISSION_SHOWN);
    if (newMedals.length === 0 && !missionComplete) return NO_AWARD;
    // XP first, with ids that pay only once: if the app is killed now, the medal is celebrated again and nothing is lost.
    const rewards = newMedals.map((medal) => ({ id: `medal:${route.id}:${medal}`, xp: MEDAL_XP[medal] }));
    await useNTOVisitStore.getState().creditXP(rewards, RESULT_MESSAGES.gains.bonus);
    await writeJson(key, [...before, ...newMedals, ...(missionComplete ? [MISSION_SHOWN] : [])]);

    const tier = newMedals.at(-1);
    if (!tier) return { missionComplete };
    const pending = {
      tier,
      routeId: route.id,
      routeName: route.name,
      badgeName: route.badge?.name ?? route.name,
    };
    await writeJson(PENDING, pending satisfies PendingMedalReveal).catch(() => undefined);
    return { tier, missionComplete };
  } catch (error) {
    console.warn('Route medals:', error);
    return NO_AWARD;
  }
}

/** The medal for the home page. It is returned only once. */
export async function takePendingMedal(): Promise<PendingMedalReveal | null> {
  const stored = await readText(PENDING).catch(() => null);
  if (!stored) return null;
  await removeKeys([PENDING]).catch(() => undefined);
  return parseJson<PendingMedalReveal | null>(stored, isPending, null);
}
