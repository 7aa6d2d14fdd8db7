import { HERO_CARDS, type HeroCard } from './catalogue';
import { HERO_SERIES } from './series';
import { CARD_RARITY, CARD_TYPES } from './cardAttributes';

/** The eras that end with a reward card. */
const COUNTED_ERAS = ['first_kingdom', 'second_kingdom', 'revival', 'liberation', 'modern'] as const;

/** How many cards have each of these values in one of their fields. */
const countBy = <Field extends 'rarity' | 'type' | 'era', Value extends HeroCard[Field]>(
  field: Field,
  values: readonly Value[],
) =>
  Object.fromEntries(
    values.map((value) => [value, HERO_CARDS.filter((card) => card[field] === value).length]),
  ) as Record<Value, number>;

const keysOf = <Key extends string>(table: Readonly<Record<Key, unknown>>) => Object.keys(table) as Key[];

export const CARD_STATS = {
  totalCards: HERO_CARDS.length,
  totalSeries: HERO_SERIES.length,
  totalQuizQuestions: HERO_CARDS.reduce((sum, card) => sum + card.quizLength, 0),
  byRarity: countBy('rarity', keysOf(CARD_RARITY)),
  byType: countBy('type', keysOf(CARD_TYPES)),
  byEra: countBy('era', COUNTED_ERAS),
};
