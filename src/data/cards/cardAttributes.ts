export type CardRarity = 'common' | 'uncommon' | 'rare' | 'epic' | 'legendary' | 'mythic';
export type CardType = 'hero' | 'ally' | 'rival' | 'strategist' | 'enigma' | 'event' | 'artifact';
export type CardEra =
  'thracian' | 'first_kingdom' | 'second_kingdom' | 'ottoman' | 'revival' | 'liberation' | 'modern';

export interface CardRarityInfo {
  labelBg: string;
  stars: number;
  color: string;
  glowColor: string;
  /** From dark to light. */
  bgGradient: readonly [string, string];
}

/** From the most common to the rarest. Mythic cards cannot be bought. */
export const CARD_RARITY: Readonly<Record<CardRarity, CardRarityInfo>> = {
  common: {
    labelBg: 'Обикновена',
    stars: 1,
    color: '#9E9E9E',
    glowColor: '#9E9E9E40',
    bgGradient: ['#424242', '#616161'],
  },
  uncommon: {
    labelBg: 'Необикновена',
    stars: 2,
    color: '#4CAF50',
    glowColor: '#4CAF5040',
    bgGradient: ['#1B5E20', '#2E7D32'],
  },
  rare: {
    labelBg: 'Рядка',
    stars: 3,
    color: '#2196F3',
    glowColor: '#2196F340',
    bgGradient: ['#0D47A1', '#1565C0'],
  },
  epic: {
    labelBg: 'Епична',
    stars: 4,
    color: '#9C27B0',
    glowColor: '#9C27B040',
    bgGradient: ['#4A148C', '#6A1B9A'],
  },
  legendary: {
    labelBg: 'Легендарна',
    stars: 5,
    color: '#FF9800',
    glowColor: '#FF980060',
    bgGradient: ['#E65100', '#F57C00'],
  },
  mythic: {
    labelBg: 'Митична',
    stars: 6,
    color: '#C8A84E',
    glowColor: '#C8A84E80',
    bgGradient: ['#3E2723', '#C8A84E'],
  },
};

export interface CardTypeInfo {
  labelBg: string;
  icon: string;
  color: string;
}

export const CARD_TYPES: Readonly<Record<CardType, CardTypeInfo>> = {
  hero: { labelBg: 'Герой', icon: '👑', color: '#C8A84E' },
  ally: { labelBg: 'Съюзник', icon: '🤝', color: '#4CAF50' },
  rival: { labelBg: 'Противник', icon: '⚔️', color: '#F44336' },
  strategist: { labelBg: 'Стратег / Идеолог', icon: '🧠', color: '#2196F3' },
  enigma: { labelBg: 'Историческа загадка', icon: '❓', color: '#9C27B0' },
  event: { labelBg: 'Събитие', icon: '📜', color: '#FF9800' },
  artifact: { labelBg: 'Артефакт', icon: '🏺', color: '#795548' },
};

export interface CardEraInfo {
  labelBg: string;
  period: string;
  color: string;
  icon: string;
  /** The card for collecting the whole era. In the first and the fourth era this card does not exist. */
  rewardCardId: string;
}

export const ERAS: Readonly<Record<CardEra, CardEraInfo>> = {
  thracian: {
    labelBg: 'Тракийска цивилизация',
    period: 'XII–I в. пр.н.е.',
    color: '#7B1FA2',
    icon: '🏺',
    rewardCardId: 'era-thracian',
  },
  first_kingdom: {
    labelBg: 'Първо Българско Царство',
    period: '681–1018',
    color: '#8B6914',
    icon: '🏰',
    rewardCardId: 'era-first-kingdom',
  },
  second_kingdom: {
    labelBg: 'Второ Българско Царство',
    period: '1185–1396',
    color: '#B71C1C',
    icon: '⚔️',
    rewardCardId: 'era-second-kingdom',
  },
  ottoman: {
    labelBg: 'Османско владичество',
    period: '1396–1762',
    color: '#4E342E',
    icon: '🕌',
    rewardCardId: 'era-ottoman',
  },
  revival: {
    labelBg: 'Българско Възраждане',
    period: 'XVIII–XIX век',
    color: '#1B5E20',
    icon: '📖',
    rewardCardId: 'era-revival',
  },
  liberation: {
    labelBg: 'Освобождение и борби',
    period: '1876–1878',
    color: '#BF360C',
    icon: '🔥',
    rewardCardId: 'era-liberation',
  },
  modern: {
    labelBg: 'Нова България',
    period: '1878–XX век',
    color: '#4527A0',
    icon: '🏛️',
    rewardCardId: 'era-modern',
  },
};
