import { HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { HEROES, type Hero } from '@/data/heroes';
import { HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { NTO_100, type NTOSite } from '@/data/sites';

import { computeBadges, type Badge, type BadgeInput } from './badges';
import { computeCollectedCards } from './cards';

const RECENT_MS = 2 * 24 * 60 * 60 * 1000;
const MAX_ITEMS = 4;

/** The last items of a list, the latest first. */
const getLatest = <T>(list: readonly T[]): T[] => list.slice(-MAX_ITEMS).reverse();

export type RecentRewardLists = {
  heroes: Hero[];
  stamps: NTOSite[];
  badges: Badge[];
  cards: HeroCard[];
  /** Whether there was a first visit within the last two days. Otherwise badges and cards are not recent either. */
  anyRecent: boolean;
  stampTotal: number;
  cardTotal: number;
};

/** Rewards of the last two days, and the total numbers of stamps and cards. */
export function recentRewards(
  input: BadgeInput,
  passedCardIds: ReadonlySet<string>,
  now: number,
): RecentRewardLists {
  const { visitedIds, visitTimestamps } = input;
  const isRecentTime = (time: string | undefined) => !!time && now - Date.parse(time) < RECENT_MS;
  const isRecent = (siteId: number) => visitedIds.has(siteId) && isRecentTime(visitTimestamps[siteId]);

  const visited = NTO_100.filter((site) => visitedIds.has(site.id));
  const collected = computeCollectedCards(visitedIds, passedCardIds);
  const anyRecent = Object.values(visitTimestamps).some(isRecentTime);
  return {
    heroes: getLatest(HEROES.filter((hero) => isRecent(HERO_UNLOCK_SITE[hero.slug]!))),
    stamps: getLatest(visited.filter((site) => isRecent(site.id))),
    badges: anyRecent ? getLatest(computeBadges(input).filter((badge) => badge.unlocked)) : [],
    cards: anyRecent ? getLatest(HERO_CARDS.filter((card) => collected.has(card.id))) : [],
    anyRecent,
    stampTotal: visited.length,
    cardTotal: collected.size,
  };
}
