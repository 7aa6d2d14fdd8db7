import type { IconName } from '@/data/icons';
import type { Rarity } from './rarity';

export type RewardCategory = 'ar_effect' | 'badge_frame' | 'card_back' | 'theme';

/** A decoration for the app that players buy with points. */
export interface DigitalReward {
  slug: string;
  nameBg: string;
  category: RewardCategory;
  price: number;
  rarity: Rarity;
  icon: IconName;
  descriptionBg: string;
  sortOrder: number;
}

export const DIGITAL_REWARDS: readonly DigitalReward[] = [
  {
    slug: 'ar-golden-particles',
    nameBg: 'Златни частици',
    category: 'ar_effect',
    price: 600,
    rarity: 'common',
    icon: 'auto-awesome',
    descriptionBg: 'Златни блестящи частици в AR изгледа.',
    sortOrder: 1,
  },
  {
    slug: 'ar-ancient-glow',
    nameBg: 'Древно сияние',
    category: 'ar_effect',
    price: 1000,
    rarity: 'rare',
    icon: 'flare',
    descriptionBg: 'Мистично сияние около артефактите в AR.',
    sortOrder: 2,
  },
  {
    slug: 'ar-fire-aura',
    nameBg: 'Огнена аура',
    category: 'ar_effect',
    price: 1400,
    rarity: 'epic',
    icon: 'local-fire-department',
    descriptionBg: 'Пламъци обгръщат обекта при AR разглеждане.',
    sortOrder: 3,
  },
  {
    slug: 'frame-bronze-laurel',
    nameBg: 'Бронзов лавров венец',
    category: 'badge_frame',
    price: 400,
    rarity: 'common',
    icon: 'filter-frames',
    descriptionBg: 'Класическа бронзова рамка с лаврови листа.',
    sortOrder: 10,
  },
  {
    slug: 'frame-silver-shield',
    nameBg: 'Сребърен щит',
    category: 'badge_frame',
    price: 700,
    rarity: 'uncommon',
    icon: 'shield',
    descriptionBg: 'Сребърна рамка във формата на щит.',
    sortOrder: 11,
  },
  {
    slug: 'frame-gold-crown',
    nameBg: 'Златна корона',
    category: 'badge_frame',
    price: 1000,
    rarity: 'rare',
    icon: 'emoji-events',
    descriptionBg: 'Царска златна рамка с корона отгоре.',
    sortOrder: 12,
  },
  {
    slug: 'cardback-thracian',
    nameBg: 'Тракийски мотив',
    category: 'card_back',
    price: 400,
    rarity: 'common',
    icon: 'style',
    descriptionBg: 'Гръб на карта с тракийски орнаменти.',
    sortOrder: 20,
  },
  {
    slug: 'cardback-medieval',
    nameBg: 'Средновековен герб',
    category: 'card_back',
    price: 600,
    rarity: 'uncommon',
    icon: 'style',
    descriptionBg: 'Гръб на карта с българския средновековен герб.',
    sortOrder: 21,
  },
  {
    slug: 'cardback-revolutionary',
    nameBg: 'Революционен',
    category: 'card_back',
    price: 800,
    rarity: 'rare',
    icon: 'style',
    descriptionBg: 'Гръб на карта с мотиви от Априлското въстание.',
    sortOrder: 22,
  },
  {
    slug: 'theme-dark-gold',
    nameBg: 'Тъмно злато',
    category: 'theme',
    price: 1000,
    rarity: 'rare',
    icon: 'palette',
    descriptionBg: 'Елегантна тъмна тема със златни акценти.',
    sortOrder: 30,
  },
  {
    slug: 'theme-ancient-parchment',
    nameBg: 'Древен пергамент',
    category: 'theme',
    price: 1400,
    rarity: 'epic',
    icon: 'palette',
    descriptionBg: 'Тема, вдъхновена от стари ръкописи и пергаменти.',
    sortOrder: 31,
  },
  {
    slug: 'theme-stone-fortress',
    nameBg: 'Каменна крепост',
    category: 'theme',
    price: 2000,
    rarity: 'legendary',
    icon: 'palette',
    descriptionBg: 'Тема с текстура на древна крепост. Величествена.',
    sortOrder: 32,
  },
];

export const getRewardsByCategory = (category: string): DigitalReward[] =>
  DIGITAL_REWARDS.filter((reward) => reward.category === category).sort((a, b) => a.sortOrder - b.sortOrder);

export const REWARD_CATEGORY_LABELS: Readonly<Record<RewardCategory, { nameBg: string; icon: IconName }>> = {
  ar_effect: { nameBg: 'AR ефекти', icon: 'auto-awesome' },
  badge_frame: { nameBg: 'Рамки за значки', icon: 'filter-frames' },
  card_back: { nameBg: 'Гърбове на карти', icon: 'style' },
  theme: { nameBg: 'Теми', icon: 'palette' },
};

export const REWARD_RARITY_COLORS: Readonly<Record<Rarity, { bg: string; border: string; labelBg: string }>> =
  {
    common: { bg: '#5D4037', border: '#8D6E63', labelBg: 'Обикновен' },
    uncommon: { bg: '#33691E', border: '#689F38', labelBg: 'Необичаен' },
    rare: { bg: '#1565C0', border: '#42A5F5', labelBg: 'Рядък' },
    epic: { bg: '#6A1B9A', border: '#AB47BC', labelBg: 'Епичен' },
    legendary: { bg: '#E65100', border: '#FF9800', labelBg: 'Легендарен' },
  };

/** Limits for sending points to another player: the points of one transfer, and the transfers a day. */
export const TRANSFER_MIN = 50;
export const TRANSFER_MAX = 5000;
export const TRANSFER_DAILY_LIMIT = 10;
