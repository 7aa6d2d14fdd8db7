import { entry } from '@/data/entry';
import { HEROES } from '@/data/heroes';
import { HERO_REQUIRED_SITES, HERO_SITE_MAP, HERO_UNLOCK_SITE } from '@/data/heroes/sites';

import { countVisited } from './visited';

/** The visit to a hero's own site opens the page on which the portrait is scratched free. */
export const isHeroMet = (heroKey: string, visitedIds: ReadonlySet<number>): boolean =>
  visitedIds.has(entry(HERO_UNLOCK_SITE, heroKey) ?? 0);

/** Both required visits unlock a hero, also one who has not been revealed yet. */
export function isHeroUnlocked(heroKey: string, visitedIds: ReadonlySet<number>): boolean {
  const required = entry(HERO_REQUIRED_SITES, heroKey);
  return required !== undefined && required.every((site) => visitedIds.has(site));
}

/** The heroes that count as won: revealed, or with both visits made. */
export const heroesWon = (
  visitedIds: ReadonlySet<number>,
  revealed: ReadonlySet<string>,
): ReadonlySet<string> =>
  new Set(
    HEROES.flatMap(({ slug }) =>
      (isHeroMet(slug, visitedIds) && revealed.has(slug)) || isHeroUnlocked(slug, visitedIds) ? slug : [],
    ),
  );

/** The heroes with any place visited, in the order of the table. Their first cards are won. */
export function getUnlockedHeroSlugs(visitedIds: ReadonlySet<number>): Set<string> {
  const heroes = Object.entries(HERO_SITE_MAP);
  return new Set(heroes.filter(([, sites]) => countVisited(visitedIds, sites)).map(([hero]) => hero));
}

/** How many of a hero's places are visited. */
export function heroProgress(heroKey: string, visitedIds: ReadonlySet<number>) {
  const sites = entry(HERO_SITE_MAP, heroKey) ?? [];
  const visited = countVisited(visitedIds, sites);
  return { sites, visited, share: sites.length ? visited / sites.length : 0 };
}
