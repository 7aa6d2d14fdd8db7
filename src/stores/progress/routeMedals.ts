import { MEDAL_TIERS, MEDAL_XP, type MedalTier } from '@/rules/medals';
import { isText, listOf, parse, readText, remove, shape, writeJson, type Check } from '@/services/storage';
import { oneAfterAnother } from '@/services/tasks';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { MESSAGES } from '@/data/messages';

/** What the route's page leaves for the home page, which shows the medal once more. */
export type PendingMedalReveal = { tier: MedalTier; routeId: string; routeName: string; badgeName: string };

const PENDING = 'pending-medal-reveal';
const paidKey = (routeId: string) => `route-medals-seen-${routeId}` as const;
const MISSION_SHOWN = 'mission-complete-shown';

const isTier: Check<MedalTier> = (value): value is MedalTier => MEDAL_TIERS.includes(value as MedalTier);
const isPending = shape<PendingMedalReveal>({
  tier: isTier,
  routeId: isText,
  routeName: isText,
  badgeName: isText,
});

export type MedalAward = {
  /** The highest medal that is new, to be revealed. */
  tier?: MedalTier;
  /** The whole route is done, and nobody has said so yet. */
  missionComplete: boolean;
};

type Route = { id: string; name: string; badge?: { name: string } };

const NOTHING: MedalAward = { missionComplete: false };

/**
 * Pays the medals that a route has reached, and answers which of them this phone has not shown before. One that cannot
 * read or write its records shows nothing now, and tries again at the next opening.
 */
export const awardMedals = (route: Route, reached: readonly MedalTier[]): Promise<MedalAward> =>
  inTurn(() => award(route, reached));

const inTurn = oneAfterAnother();

async function award(route: Route, reached: readonly MedalTier[]): Promise<MedalAward> {
  try {
    const key = paidKey(route.id);
    const stored = await readText(key);
    const paid = parse<string[] | null>(stored, listOf(isText), null);
    if (stored && !paid) {
      // Rubbish says nothing of what was paid. From here on the record is sound again.
      await writeJson(key, reached.includes('gold') ? [...reached, MISSION_SHOWN] : reached);
      return NOTHING;
    }
    const before = paid ?? [];
    const fresh = reached.filter((tier) => !before.includes(tier));
    const missionComplete = reached.includes('gold') && !before.includes(MISSION_SHOWN);
    if (fresh.length === 0 && !missionComplete) return NOTHING;
    // The points first, under names that pay once: an app that is killed now shows the medal again, and loses nothing.
    const wins = fresh.map((medal) => ({ id: `medal:${route.id}:${medal}`, xp: MEDAL_XP[medal] }));
    await useNTOVisitStore.getState().credit(wins, MESSAGES.gains.bonus);
    await writeJson(key, [...before, ...fresh, ...(missionComplete ? [MISSION_SHOWN] : [])]);

    const tier = fresh.at(-1);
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
    return NOTHING;
  }
}

/** The medal waiting for the home page. It is handed out once, whatever becomes of it. */
export async function takePendingMedal(): Promise<PendingMedalReveal | null> {
  const stored = await readText(PENDING).catch(() => null);
  if (!stored) return null;
  await remove([PENDING]).catch(() => undefined);
  return parse<PendingMedalReveal | null>(stored, isPending, null);
}
