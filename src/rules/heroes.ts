import { entry } from '@/data/entry';
import { HERO_REQUIRED_SITES, HERO_SITE_MAP } from '@/data/heroes/sites';

import { countVisited } from './visited';

/** Both required visits reveal a hero. The hero's own page opens earlier, after the first of them. */
export function isHeroUnlocked(heroKey: string, visitedIds: ReadonlySet<number>): boolean {
  const required = entry(HERO_REQUIRED_SITES, heroKey);
  return required !== undefined && required.every((site) => visitedIds.has(site));
}

/** How many of a hero's places are visited. */
export function heroProgress(heroKey: string, visitedIds: ReadonlySet<number>) {
  const sites = entry(HERO_SITE_MAP, heroKey) ?? [];
  const visited = countVisited(visitedIds, sites);
  return { sites, visited, share: sites.length ? visited / sites.length : 0 };
}
