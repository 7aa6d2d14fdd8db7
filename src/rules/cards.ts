import { getCard, HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { PLACE_SLUG_TO_NTO_IDS } from '@/data/cards/places';
import { HERO_SERIES, type HeroSeries } from '@/data/cards/series';
import { entry } from '@/data/entry';

import { getUnlockedHeroSlugs } from './heroes';

const anyVisited = (sites: readonly number[] | undefined, visitedIds: ReadonlySet<number>): boolean =>
  sites?.some((site) => visitedIds.has(site)) ?? false;

export const isPlaceVisited = (placeSlug: string, visitedIds: ReadonlySet<number>): boolean =>
  anyVisited(entry(PLACE_SLUG_TO_NTO_IDS, placeSlug), visitedIds);

/**
 * Adds every card that is won by holding others, until nothing more follows. Cards bought with points count too:
 * add them to the set and call this again.
 */
export function addCompletedCards(collected: Set<string>): void {
  for (let before = -1; before < collected.size;) {
    before = collected.size;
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

/** The cards that a traveller holds by visits and quizzes, in a set of its own. */
export function computeCollectedCards(
  visitedIds: ReadonlySet<number>,
  passedCardIds: ReadonlySet<string> = new Set(),
): Set<string> {
  const collected = new Set<string>();
  // A hero's own card comes with any place of the hero, also one that the card does not name.
  const heroes = getUnlockedHeroSlugs(visitedIds);
  for (const { heroSlug, cardIds } of HERO_SERIES) if (heroes.has(heroSlug)) collected.add(cardIds[0]!);
  for (const { id, unlockCondition } of HERO_CARDS) {
    const won =
      (unlockCondition.type === 'visit' && isPlaceVisited(unlockCondition.placeSlug, visitedIds)) ||
      (unlockCondition.type === 'quiz' && passedCardIds.has(id));
    if (won) collected.add(id);
  }
  addCompletedCards(collected);
  return collected;
}

/** Everything a traveller holds: also what was bought, and what that completes. */
export function allCards(
  visitedIds: ReadonlySet<number>,
  passedCardIds: ReadonlySet<string>,
  purchasedCardIds: readonly string[],
): Set<string> {
  const cards = computeCollectedCards(visitedIds, passedCardIds);
  for (const id of purchasedCardIds) cards.add(id);
  addCompletedCards(cards);
  return cards;
}

/** A site whose visit wins the card, if there is one. */
export const siteOf = ({ unlockCondition }: HeroCard): number | undefined =>
  unlockCondition.type === 'visit' ? entry(PLACE_SLUG_TO_NTO_IDS, unlockCondition.placeSlug)?.[0] : undefined;

export interface SeriesProgress {
  won: number;
  all: number;
}

/** The bonus card is the prize and not counted. */
export const seriesProgress = ({ cardIds }: HeroSeries, cards: ReadonlySet<string>): SeriesProgress => ({
  won: cardIds.filter((id) => cards.has(id)).length,
  all: cardIds.length,
});

export interface CardGoal extends SeriesProgress {
  series: HeroSeries;
  /** Missing, and the easiest to win. */
  card: HeroCard;
}

/** The series that lack least, each with the card to go for: one that a visit wins, if there is one. */
export function nearestGoals(cards: ReadonlySet<string>, count: number): CardGoal[] {
  const goals = HERO_SERIES.flatMap((series) => {
    const missing = series.cardIds.map((id) => getCard(id)!).filter(({ id }) => !cards.has(id));
    const card = missing.find(siteOf) ?? missing[0];
    return card ? [{ series, card, ...seriesProgress(series, cards) }] : [];
  });
  const distance = ({ all, won, card }: CardGoal) => all - won + (siteOf(card) ? 0 : 0.5);
  return goals.sort((one, other) => distance(one) - distance(other)).slice(0, count);
}

/** How many right answers pass a card's quiz: what the card asks for, else three in five. */
export const passMark = ({ unlockCondition, quizLength }: HeroCard): number =>
  unlockCondition.quizMinCorrect ?? Math.ceil((quizLength * 3) / 5);
