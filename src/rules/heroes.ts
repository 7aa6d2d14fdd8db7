import { getOwnEntry } from '@/data/getOwnEntry';
import { HEROES } from '@/data/heroes';
import { HERO_REQUIRED_SITES, HERO_SITE_MAP, HERO_UNLOCK_SITE } from '@/data/heroes/sites';

import { countVisited } from './visited';

/** After a visit to the hero's own site, the player can reveal the portrait by scratching it. */
export const canRevealHero = (heroKey: string, visitedIds: ReadonlySet<number>): boolean =>
  visitedIds.has(getOwnEntry(HERO_UNLOCK_SITE, heroKey) ?? 0);

/** Visits to all required sites unlock a hero even without a revealed portrait. */
export function isHeroUnlocked(heroKey: string, visitedIds: ReadonlySet<number>): boolean {
  const required = getOwnEntry(HERO_REQUIRED_SITES, heroKey);
  return required !== undefined && required.every((site) => visitedIds.has(site));
}

/** Heroes with a revealed portrait or with all required visits. */
export const getWonHeroSlugs = (
  visitedIds: ReadonlySet<number>,
  revealed: ReadonlySet<string>,
): ReadonlySet<string> =>
  new Set(
    HEROES.map(({ slug }) => slug).filter(
      (slug) => (canRevealHero(slug, visitedIds) && revealed.has(slug)) || isHeroUnlocked(slug, visitedIds),
    ),
  );

/** The heroes with at least one visited place. */
export function getUnlockedHeroSlugs(visitedIds: ReadonlySet<number>): Set<string> {
  const heroes = Object.entries(HERO_SITE_MAP);
  return new Set(heroes.filter(([, sites]) => countVisited(visitedIds, sites)).map(([hero]) => hero));
}

export function getHeroProgress(heroKey: string, visitedIds: ReadonlySet<number>) {
  const sites = getOwnEntry(HERO_SITE_MAP, heroKey) ?? [];
  const visited = countVisited(visitedIds, sites);
  return { sites, visited, share: sites.length ? visited / sites.length : 0 };
}
