import type { IconName } from '@/components/ui/Icon';
import type { RewardSummaryData } from '@/rules/checkinRewards';

export type RewardKey = keyof RewardSummaryData;

export interface RewardSlotInfo {
  key: RewardKey;
  label: string;
  icon: IconName;
  color: string;
}

/** What a check-in can bring, in the order in which it appears. */
export const REWARD_SLOTS: readonly RewardSlotInfo[] = [
  { key: 'artifact', label: 'Артефакт', icon: 'diamond', color: '#FF9800' },
  { key: 'hero', label: 'Герой', icon: 'person', color: '#C8A84E' },
  { key: 'card', label: 'Карта', icon: 'style', color: '#2196F3' },
  { key: 'badge', label: 'Значка', icon: 'military-tech', color: '#4CAF50' },
  { key: 'poem', label: 'Стихотворение', icon: 'menu-book', color: '#9C27B0' },
  { key: 'song', label: 'Мелодия', icon: 'music-note', color: '#E91E63' },
  { key: 'mission', label: 'Мисия', icon: 'flag', color: '#F44336' },
];
