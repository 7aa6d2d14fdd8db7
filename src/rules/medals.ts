import { ROUTE_SUMMARIES } from '@/data/routes/summaries';

import { countVisited } from './visited';

export const MEDAL_TIERS = ['bronze', 'silver', 'gold'] as const;
export type MedalTier = (typeof MEDAL_TIERS)[number];

export const MEDAL_XP: Readonly<Record<MedalTier, number>> = { bronze: 100, silver: 300, gold: 1000 };

/** How many of a route's sites each medal requires. */
export const getSiteCountByMedal = (sites: number): Record<MedalTier, number> => ({
  bronze: Math.max(1, Math.ceil((3 * sites) / 10)),
  silver: Math.max(2, Math.ceil((6 * sites) / 10)),
  gold: sites,
});

/** From bronze to gold. */
export function getReachedMedals(sites: number, visited: number): MedalTier[] {
  const required = getSiteCountByMedal(sites);
  return MEDAL_TIERS.filter((tier) => visited >= required[tier]);
}

export function routeProgress(siteIds: readonly number[], visitedIds: ReadonlySet<number>) {
  const sites = siteIds.length;
  const visited = countVisited(visitedIds, siteIds);
  return { sites, visited, medals: getReachedMedals(sites, visited) };
}

/** A site that lies on several routes counts once. */
export const countVisitedOnRoutes = (visitedIds: ReadonlySet<number>): number =>
  countVisited(visitedIds, [...new Set(ROUTE_SUMMARIES.flatMap(({ siteIds }) => siteIds))]);

export const countCompletedRoutes = (visitedIds: ReadonlySet<number>): number =>
  ROUTE_SUMMARIES.filter(({ siteIds }) => siteIds.every((site) => visitedIds.has(site))).length;
