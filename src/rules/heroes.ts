import { entry } from '@/data/entry';
import { HERO_REQUIRED_SITES } from '@/data/heroes/sites';

/** Both required visits reveal a hero. The hero's own page opens earlier, after the first of them. */
export function isHeroUnlocked(heroKey: string, visitedIds: ReadonlySet<number>): boolean {
  const required = entry(HERO_REQUIRED_SITES, heroKey);
  return required !== undefined && required.every((site) => visitedIds.has(site));
}
