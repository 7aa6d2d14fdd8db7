import type { RewardSummaryData } from '@/rules/checkinRewards';

export type RewardKey = keyof RewardSummaryData;

export interface RewardSlotInfo {
  key: RewardKey;
  label: string;
  color: string;
  /** Packed with the app: check-ins happen where there is no network. */
  picture: number;
}

/** What a check-in can bring, in the order in which it appears. */
export const REWARD_SLOTS: readonly RewardSlotInfo[] = [
  {
    key: 'artifact',
    label: 'Артефакт',
    color: '#FF9800',
    picture: require('../../../../assets/images/rewards/artifact.webp'),
  },
  {
    key: 'hero',
    label: 'Герой',
    color: '#C8A84E',
    picture: require('../../../../assets/images/rewards/hero.webp'),
  },
  {
    key: 'card',
    label: 'Карта',
    color: '#2196F3',
    picture: require('../../../../assets/images/rewards/card.webp'),
  },
  {
    key: 'badge',
    label: 'Значка',
    color: '#4CAF50',
    picture: require('../../../../assets/images/rewards/badge.webp'),
  },
  {
    key: 'poem',
    label: 'Стихотворение',
    color: '#9C27B0',
    picture: require('../../../../assets/images/rewards/poem.webp'),
  },
  {
    key: 'song',
    label: 'Мелодия',
    color: '#E91E63',
    picture: require('../../../../assets/images/rewards/song.webp'),
  },
  {
    key: 'mission',
    label: 'Мисия',
    color: '#F44336',
    picture: require('../../../../assets/images/rewards/mission.webp'),
  },
];
