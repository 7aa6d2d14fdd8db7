import { REWARD_PICTURES } from '@/components/reveal/rewardPictures';
import type { RewardSummaryData } from '@/rules/checkinRewards';
import type { Dictionary } from '@/translations/useLanguageStore';

export type RewardKey = keyof RewardSummaryData;

export interface RewardSlotInfo {
  key: RewardKey;
  label: (t: Dictionary) => string;
  color: string;
  picture: number;
}

/** The kinds of rewards of a check-in, in the order in which they appear. */
export const REWARD_SLOTS: readonly RewardSlotInfo[] = [
  {
    key: 'artifact',
    label: (t) => t.reward.artifact,
    color: '#FF9800',
    picture: REWARD_PICTURES.artifact,
  },
  {
    key: 'hero',
    label: (t) => t.myths.heroLabel,
    color: '#C8A84E',
    picture: REWARD_PICTURES.hero,
  },
  {
    key: 'card',
    label: (t) => t.reward.card,
    color: '#2196F3',
    picture: REWARD_PICTURES.card,
  },
  {
    key: 'badge',
    label: (t) => t.reward.badgeName,
    color: '#4CAF50',
    picture: REWARD_PICTURES.badge,
  },
  {
    key: 'poem',
    label: (t) => t.reward.poem,
    color: '#9C27B0',
    picture: REWARD_PICTURES.poem,
  },
  {
    key: 'song',
    label: (t) => t.reward.melody,
    color: '#E91E63',
    picture: REWARD_PICTURES.song,
  },
  {
    key: 'mission',
    label: (t) => t.nto.tabMission,
    color: '#F44336',
    picture: REWARD_PICTURES.mission,
  },
];
