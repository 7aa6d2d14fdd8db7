import {
  BATAK_BADGE,
  MONASTERY_BADGES,
  MONASTERY_SITE_IDS,
  POINTS_BADGES,
  SITE_BADGES,
  VISIT_BADGES,
} from '@/data/badges/catalogue';
import { HERO_CHALLENGES, type HeroChallenge } from '@/data/heroes/challenges';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { REGION_SITE_IDS } from '@/data/regions';

import { type Badge, type BadgeInput, isChallengeDone, visitsForTier } from './badges';
import { countVisited } from './visited';

/** How far a player has come towards a badge. */
export interface BadgeWay {
  unit: 'sites' | 'points';
  done: number;
  all: number;
  /** Sites that would bring it closer; none where any site does. */
  missing: readonly number[];
  /** The hero and the photo that it waits for. */
  photo?: { hero: string; challenge: HeroChallenge };
}

interface Goal {
  all: number;
  sites?: readonly number[];
}

const goals = new Map<string, Goal>([
  ...VISIT_BADGES.map(([id, , , , all]) => [id, { all }] as const),
  ...[...SITE_BADGES, BATAK_BADGE].map(([id, , , , site]) => [id, { all: 1, sites: [site] }] as const),
  ...MONASTERY_BADGES.map(([id, , , , all]) => [id, { all, sites: MONASTERY_SITE_IDS }] as const),
]);

const points = new Map(POINTS_BADGES.map(([id, , , , value]) => [id, value]));

/** "h-ivan-shishman-3" */
const heroBadge = /^h-(.+)-(\d)$/;

export const heroOfBadge = (badge: Pick<Badge, 'id'>): string | undefined => heroBadge.exec(badge.id)?.[1];

function goalOf({ id, regionKey }: Badge): Goal | undefined {
  if (regionKey) {
    const sites = [...REGION_SITE_IDS[regionKey]];
    return { all: sites.length, sites };
  }
  const [, hero, tier] = heroBadge.exec(id) ?? [];
  if (!hero) return goals.get(id);
  const sites = HERO_SITE_MAP[hero]!;
  return { all: visitsForTier(Number(tier), sites.length), sites };
}

function openPhoto({ id }: Badge, { completedTasks }: BadgeInput): BadgeWay['photo'] {
  const [, hero = '', tier] = heroBadge.exec(id) ?? [];
  const challenge = HERO_CHALLENGES[hero]?.find((one) => one.tier === Number(tier));
  if (challenge?.taskType !== 'photo') return undefined;
  return isChallengeDone(completedTasks, hero, challenge.tier) ? undefined : { hero, challenge };
}

/** What a badge still asks for. Secret ones keep it to themselves. */
export function wayTo(badge: Badge, input: BadgeInput): BadgeWay | undefined {
  const { visitedIds, totalXP } = input;
  const value = points.get(badge.id);
  if (value !== undefined) return { unit: 'points', done: Math.min(totalXP, value), all: value, missing: [] };
  const goal = goalOf(badge);
  if (!goal) return undefined;
  const { all, sites } = goal;
  const visited = sites ? countVisited(visitedIds, sites) : visitedIds.size;
  return {
    unit: 'sites',
    done: Math.min(visited, all),
    all,
    missing: visited < all ? (sites ?? []).filter((site) => !visitedIds.has(site)) : [],
    photo: openPhoto(badge, input),
  };
}

/** The badge of which most is done; of several the first. */
export function nearestBadge(badges: readonly Badge[], input: BadgeInput) {
  let nearest: { badge: Badge; way: BadgeWay } | undefined;
  for (const badge of badges) {
    const way = badge.unlocked ? undefined : wayTo(badge, input);
    if (way && (!nearest || share(way) > share(nearest.way))) nearest = { badge, way };
  }
  return nearest;
}

const share = ({ done, all }: BadgeWay) => done / all;
