import type { CardRarity } from './cards/cardAttributes';

/** The price of a card in points. Mythic cards have no price, because they cannot be bought. */
export const CARD_PRICES: Readonly<Partial<Record<CardRarity, number>>> = {
  common: 500,
  uncommon: 1000,
  rare: 2000,
  epic: 4000,
  legendary: 6000,
};

export const isRarityPurchasable = (rarity: string): boolean => Object.keys(CARD_PRICES).includes(rarity);

export const DIGITAL_STAMP_PRICE = 2500;
export const MAX_DIGITAL_STAMPS_PER_MONTH = 2;

/** Quizzes to pass before buying the digital stamp of a site. There are none yet, so the stamps need no quiz. */
export const STAMP_QUIZZES: Readonly<Record<number, readonly string[]>> = {};
export const STAMP_QUIZ_MIN_SCORE = 7;

/** Sites without a digital stamp: the player has to visit them. */
// prettier-ignore
export const LOCAL_ONLY_NTO_IDS: ReadonlySet<number> = new Set([13, 64, 121, 148, 6, 66, 134, 142, 155, 161, 25, 29, 55, 85, 127, 128, 129, 193, 39, 45, 143, 146, 170]);

export interface Booster {
  id: string;
  nameBg: string;
  descriptionBg: string;
  /** All XP is multiplied by this while the booster is active. */
  multiplier: number;
  durationHours: number;
  price: number;
  icon: string;
  color: string;
}

export const BOOSTERS: readonly Booster[] = [
  {
    id: 'xp_boost_x2',
    nameBg: 'x2 Бустер',
    descriptionBg: 'Точките от посещения се удвояват за 24 часа',
    multiplier: 2,
    durationHours: 24,
    price: 2000,
    icon: 'bolt',
    color: '#FF9800',
  },
];

export type ChestTier = 'small' | 'large' | 'epic';

export const CHEST_PRICES: Readonly<Record<ChestTier, number>> = {
  small: 400,
  large: 1000,
  epic: 2000,
};

export const CHEST_LABELS: Readonly<Record<ChestTier, { nameBg: string; icon: string }>> = {
  small: { nameBg: 'Малък сандък', icon: '📦' },
  large: { nameBg: 'Голям сандък', icon: '🎁' },
  epic: { nameBg: 'Епичен сандък', icon: '👑' },
};

export interface ChestLootTable {
  items: number;
  /** The first item is a card of this rarity, unless the player has all of them. */
  guaranteedRarity: CardRarity;
  bonusXPRange: readonly [least: number, most: number];
}

export const CHEST_LOOT_TABLES: Readonly<Record<ChestTier, ChestLootTable>> = {
  small: { items: 1, guaranteedRarity: 'common', bonusXPRange: [10, 30] },
  large: { items: 2, guaranteedRarity: 'rare', bonusXPRange: [30, 75] },
  epic: { items: 3, guaranteedRarity: 'epic', bonusXPRange: [75, 150] },
};

export const SHOP_CATEGORY_LABELS = {
  card: { nameBg: 'Карти', icon: '🃏' },
  stamp: { nameBg: 'Дигитални печати', icon: '📜' },
  chest: { nameBg: 'Сандъци', icon: '📦' },
} as const;
