import { getCard, HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { PLACE_SLUG_TO_NTO_IDS } from '@/data/cards/places';
import { HERO_SERIES, type HeroSeries } from '@/data/cards/series';
import { getOwnEntry } from '@/data/getOwnEntry';

import { getUnlockedHeroSlugs } from './heroes';

const isAnyVisited = (sites: readonly number[] | undefined, visitedIds: ReadonlySet<number>): boolean =>
  sites?.some((site) => visitedIds.has(site)) ?? false;

export const isPlaceVisited = (placeSlug: string, visitedIds: ReadonlySet<number>): boolean =>
  isAnyVisited(getOwnEntry(PLACE_SLUG_TO_NTO_IDS, placeSlug), visitedIds);

/**
 * Adds the cards that are unlocked by owning other cards, until no further card follows. Bought cards count as well: add
 * them to the set, then call this again.
 */
function addCompletedCards(collected: Set<string>): void {
  let sizeBefore = -1;
  while (sizeBefore < collected.size) {
    sizeBefore = collected.size;
    for (const { id, unlockCondition } of HERO_CARDS) {
      if (
        'requiredCards' in unlockCondition &&
        unlockCondition.requiredCards.every((card) => collected.has(card))
      ) {
        collected.add(id);
      }
    }
  }
}

/** The cards that a player has unlocked with visits and quizzes, as a new set. */
export function computeCollectedCards(
  visitedIds: ReadonlySet<number>,
  passedCardIds: ReadonlySet<string> = new Set(),
): Set<string> {
  const collected = new Set<string>();
  // Any place of a hero unlocks the hero's own card, even a place that the card does not name.
  const heroes = getUnlockedHeroSlugs(visitedIds);
  for (const { heroSlug, cardIds } of HERO_SERIES) if (heroes.has(heroSlug)) collected.add(cardIds[0]!);
  for (const { id, unlockCondition } of HERO_CARDS) {
    const isUnlocked =
      (unlockCondition.type === 'visit' && isPlaceVisited(unlockCondition.placeSlug, visitedIds)) ||
      (unlockCondition.type === 'quiz' && passedCardIds.has(id));
    if (isUnlocked) collected.add(id);
  }
  addCompletedCards(collected);
  return collected;
}

/** Unlocked and bought cards, and the cards that these complete. */
export function getOwnedCards(
  visitedIds: ReadonlySet<number>,
  passedCardIds: ReadonlySet<string>,
  purchasedCardIds: readonly string[],
): Set<string> {
  const cards = computeCollectedCards(visitedIds, passedCardIds);
  for (const id of purchasedCardIds) cards.add(id);
  addCompletedCards(cards);
  return cards;
}

/** Undefined when no visit unlocks the card. */
export const getCardUnlockSite = ({ unlockCondition }: HeroCard): number | undefined =>
  unlockCondition.type === 'visit'
    ? getOwnEntry(PLACE_SLUG_TO_NTO_IDS, unlockCondition.placeSlug)?.[0]
    : undefined;

export interface SeriesProgress {
  won: number;
  all: number;
}

/** The bonus card is the reward of a series, so it does not count as a part of it. */
export const getSeriesProgress = ({ cardIds }: HeroSeries, cards: ReadonlySet<string>): SeriesProgress => ({
  won: cardIds.filter((id) => cards.has(id)).length,
  all: cardIds.length,
});

export interface CardGoal extends SeriesProgress {
  series: HeroSeries;
  /** The missing card that is easiest to unlock. */
  card: HeroCard;
}

/** The incomplete series with the fewest missing cards, each with the missing card that is easiest to unlock. */
export function findClosestCardGoals(cards: ReadonlySet<string>, count: number): CardGoal[] {
  const goals: CardGoal[] = [];
  for (const series of HERO_SERIES) {
    const missing = series.cardIds.map((id) => getCard(id)!).filter(({ id }) => !cards.has(id));
    const card = missing.find(getCardUnlockSite) ?? missing[0];
    if (card) goals.push({ series, card, ...getSeriesProgress(series, cards) });
  }
  // Of two series that miss the same number of cards, the one that only needs a visit comes first.
  const getEffort = ({ all, won, card }: CardGoal) => all - won + (getCardUnlockSite(card) ? 0 : 0.5);
  return goals.sort((a, b) => getEffort(a) - getEffort(b)).slice(0, count);
}

/** Three in five answers, unless the card has its own number. */
export const getRequiredCorrectAnswers = ({ unlockCondition, quizLength }: HeroCard): number =>
  unlockCondition.quizMinCorrect ?? Math.ceil((quizLength * 3) / 5);
