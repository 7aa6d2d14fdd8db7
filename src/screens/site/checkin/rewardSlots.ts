import type { RewardSummaryData } from '@/rules/checkinRewards';
import type { Dictionary } from '@/translations/useLanguageStore';

export type RewardKey = keyof RewardSummaryData;

export interface RewardSlotInfo {
  key: RewardKey;
  /** In the language of the screen. */
  label: (t: Dictionary) => string;
  color: string;
  /** Packed with the app: check-ins happen where there is no network. */
  picture: number;
}

/** What a check-in can bring, in the order in which it appears. */
export const REWARD_SLOTS: readonly RewardSlotInfo[] = [
  {
    key: 'artifact',
    label: (t) => t.reward.artifact,
    color: '#FF9800',
    picture: require('../../../../assets/images/rewards/artifact.webp'),
  },
  {
    key: 'hero',
    label: (t) => t.myths.heroLabel,
    color: '#C8A84E',
    picture: require('../../../../assets/images/rewards/hero.webp'),
  },
  {
    key: 'card',
    label: (t) => t.reward.card,
    color: '#2196F3',
    picture: require('../../../../assets/images/rewards/card.webp'),
  },
  {
    key: 'badge',
    label: (t) => t.reward.badgeName,
    color: '#4CAF50',
    picture: require('../../../../assets/images/rewards/badge.webp'),
  },
  {
    key: 'poem',
    label: (t) => t.reward.poem,
    color: '#9C27B0',
    picture: require('../../../../assets/images/rewards/poem.webp'),
  },
  {
    key: 'song',
    label: (t) => t.reward.melody,
    color: '#E91E63',
    picture: require('../../../../assets/images/rewards/song.webp'),
  },
  {
    key: 'mission',
    label: (t) => t.nto.tabMission,
    color: '#F44336',
    picture: require('../../../../assets/images/rewards/mission.webp'),
  },
];
