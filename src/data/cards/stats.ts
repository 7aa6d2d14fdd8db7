import { HERO_CARDS, type HeroCard } from './catalogue';
import { HERO_SERIES } from './series';
import { CARD_RARITY, type CardRarity } from './vocabulary';

const countBy = (holds: (card: HeroCard) => boolean) => HERO_CARDS.filter(holds).length;

export const CARD_STATS = {
  totalCards: HERO_CARDS.length,
  totalSeries: HERO_SERIES.length,
  byRarity: Object.fromEntries(
    Object.keys(CARD_RARITY).map((rarity) => [rarity, countBy((card) => card.rarity === rarity)]),
  ) as Record<CardRarity, number>,
};
