import { badgePicture } from '@/data/badges/pictures';
import type { BadgeType } from '@/data/badges/types';
import { HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { PLACE_SLUG_TO_NTO_IDS } from '@/data/cards/places';
import { entry } from '@/data/entry';
import type { IconName } from '@/data/icons';
import { BADGE_XP, XP_REWARDS } from '@/data/levels';
import type { Poem } from '@/data/poems/catalogue';
import type { Rarity } from '@/data/rarity';
import { routesThrough } from '@/data/routes/heads';
import type { RouteHead } from '@/data/routes/types';

import type { Badge } from './badges';
import { computeCollectedCards } from './cards';
import { type CheckinWins, poemOfSite } from './checkinWins';
import { joined, smooth } from './wording';

/** One row of the slot machine. */
export interface SlotReward {
  label: string;
  icon: IconName;
  /** What it has paid. A treasure that pays nothing has a mark in place of a number. */
  xp: number;
}

/** What a booster has added to all rows together. */
export interface Boost {
  multiplier: number;
  xp: number;
}

/** What the player's points have risen by. */
export const pointsOf = (rows: readonly SlotReward[], boost: Boost | undefined): number =>
  rows.reduce((sum, { xp }) => sum + xp, boost?.xp ?? 0);

/** What a check-in has credited. */
export interface PaidForVisit {
  visit: number;
  /** The legend that wakes at the site, with its creature and its item. */
  legend: number;
  /** Those of the new badges that have not been paid before. */
  badges: ReadonlySet<Badge>;
  group: number;
  /** All artifacts that the visit completes, though only one is revealed. */
  artifacts: number;
}

export interface CheckinRow extends SlotReward {
  /** What a booster counts it for: more than it pays, so that boosters are worth their price. */
  worth: number;
}

/** These five are announced. The visit store pays its own bonus for one more. */
const UNESCO_ROWS: ReadonlySet<number> = new Set([13, 64, 121, 148, 211]);

/** The words of the interface language, and how to say a content text in it. */
export interface RewardWords {
  visit: string;
  firstIn: string;
  newMelody: string;
  newPoem: string;
  unescoSite: string;
  artifact: string;
  newCard: string;
  allSitesComplete: string;
  tc: (text: string) => string;
}

/** The rows of the slot machine. Together they are all that the visit has paid, but for the booster's part. */
export function rewardRows(wins: CheckinWins, paid: PaidForVisit, words: RewardWords): CheckinRow[] {
  const { site, group, artifact, hero, song, poem } = wins;
  const { tc } = words;
  const { VISIT, UNESCO_BONUS } = XP_REWARDS;
  // Only the first visit pays it, and a later one pays less than the bonus alone.
  const unesco = UNESCO_ROWS.has(site.id) && paid.visit > UNESCO_BONUS ? UNESCO_BONUS : 0;
  const row = (icon: IconName, label: string, worth: number, xp = 0): CheckinRow => ({
    icon,
    label,
    worth,
    xp,
  });
  const rows = [
    // The legend has no row of its own: it is what one finds by being there.
    row('place', words.visit, VISIT, paid.visit - unesco + paid.legend),
    wins.isFirstInCity && row('star', smooth(joined(words.firstIn, tc(site.city))), 50),
    UNESCO_ROWS.has(site.id) && row('star', `⭐ ${words.unescoSite}`, 100, unesco),
    ...wins.badges.map((badge) => {
      const worth = BADGE_XP[badge.rarity];
      return row('military-tech', `🏅 ${tc(badge.nameBg)}`, worth, paid.badges.has(badge) ? worth : 0);
    }),
    group && row('star', `⭐ ${tc(group.groupName)}`, group.bonusXP, paid.group),
    !!artifact?.xpReward && row('auto-awesome', `🏺 ${words.artifact}`, artifact.xpReward, paid.artifacts),
    hero && row('person', `⚔️ ${tc(hero.nameBg)}`, 50),
    wins.newCards.length > 0 && row('style', `🃏 ${words.newCard}`, 25),
    song && row('music-note', `🎵 ${words.newMelody}`, 15),
    poem && row('menu-book', `📜 ${words.newPoem}`, 10),
    wins.isCatalogueComplete && row('emoji-events', `🏆 ${words.allSitesComplete}`, 500),
  ];
  return rows.filter((one) => !!one);
}

/** The collectibles of one check-in. */
export interface RewardSummaryData {
  artifact?: { name: string; rarity: string; xp: number; slug: string };
  hero?: { name: string; slug: string; color: string };
  card?: { name: string; rarity: string };
  badge?: { name: string; rarity: Rarity; type: BadgeType; image?: string };
  poem?: Poem;
  song?: Poem;
  mission?: { routeName: string; routeId: string; routeColor: string; routeIcon: IconName };
}

/** The new card, else the one that lies at this site. */
function cardToShow({ site, newCards }: CheckinWins, held: ReadonlySet<string>): HeroCard | undefined {
  return (
    newCards[0] ??
    HERO_CARDS.find(
      ({ id, unlockCondition }) =>
        unlockCondition.type === 'visit' &&
        entry(PLACE_SLUG_TO_NTO_IDS, unlockCondition.placeSlug)?.includes(site.id) &&
        held.has(id),
    )
  );
}

const missionOf = (route: RouteHead | undefined) =>
  route && {
    routeName: route.name,
    routeId: route.id,
    routeColor: route.color,
    routeIcon: route.icon,
  };

export function rewardSummary(
  wins: CheckinWins,
  paid: PaidForVisit,
  visitedIds: ReadonlySet<number>,
  passedCardIds: ReadonlySet<string>,
  tc: RewardWords['tc'],
): RewardSummaryData {
  const { site, artifact, hero, song } = wins;
  const [badge] = wins.badges;
  const card = cardToShow(wins, computeCollectedCards(visitedIds, passedCardIds));
  return {
    artifact: artifact && {
      name: artifact.nameBg,
      rarity: artifact.rarity,
      xp: paid.artifacts,
      slug: artifact.slug,
    },
    hero: hero && { name: tc(hero.nameBg), slug: hero.slug, color: hero.color },
    card: card && { name: tc(card.nameBg), rarity: card.rarity },
    badge: badge && {
      name: tc(badge.nameBg),
      rarity: badge.rarity,
      type: badge.type,
      image: badgePicture(badge),
    },
    poem: wins.poem ?? poemOfSite(site.id, visitedIds),
    song,
    mission: missionOf(routesThrough(site.id)[0]),
  };
}
