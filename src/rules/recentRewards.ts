import { HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { HEROES, type Hero } from '@/data/heroes';
import { HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { NTO_100, type NTOSite } from '@/data/sites';

import { computeBadges, type Badge, type BadgeInput } from './badges';
import { computeCollectedCards } from './cards';

const RECENT_MS = 172_800_000;
const MOST = 4;

/** The last four of a list, the latest first. */
const latest = <T>(list: readonly T[]): T[] => list.slice(-MOST).reverse();

export type RecentRewards = {
  heroes: Hero[];
  stamps: NTOSite[];
  badges: Badge[];
  cards: HeroCard[];
  /** Whether any site was first visited within two days: only then is there news of badges, cards and myths. */
  anyRecent: boolean;
  stampTotal: number;
  cardTotal: number;
};

/** What a traveller won in the last two days, and how much there is in all. */
export function recentRewards(
  input: BadgeInput,
  passedCardIds: ReadonlySet<string>,
  now: number,
): RecentRewards {
  const { visitedIds, visitTimestamps } = input;
  const isFresh = (time: string | undefined) => !!time && now - Date.parse(time) < RECENT_MS;
  const isRecent = (siteId: number) => visitedIds.has(siteId) && isFresh(visitTimestamps[siteId]);

  const visited = NTO_100.filter((site) => visitedIds.has(site.id));
  const collected = computeCollectedCards(visitedIds, passedCardIds);
  const anyRecent = Object.values(visitTimestamps).some(isFresh);
  return {
    heroes: latest(HEROES.filter((hero) => isRecent(HERO_UNLOCK_SITE[hero.slug]!))),
    stamps: latest(visited.filter((site) => isRecent(site.id))),
    badges: anyRecent ? latest(computeBadges(input).filter((badge) => badge.unlocked)) : [],
    cards: anyRecent ? latest(HERO_CARDS.filter((card) => collected.has(card.id))) : [],
    anyRecent,
    stampTotal: visited.length,
    cardTotal: collected.size,
  };
}
