import type { IconName } from '@/data/icons';

export type BadgeType = 'hero' | 'visit' | 'region' | 'points' | 'secret';

export interface BadgeTypeStyle {
  labelBg: string;
  icon: IconName;
  color: string;
}

/** The badge types in the order in which screens show them. */
export const BADGE_TYPE_CONFIG: Readonly<Record<BadgeType, BadgeTypeStyle>> = {
  hero: { labelBg: 'Герои', icon: 'military-tech', color: '#C8A84E' },
  visit: { labelBg: 'Обекти', icon: 'place', color: '#4CAF50' },
  region: { labelBg: 'Региони', icon: 'terrain', color: '#2196F3' },
  points: { labelBg: 'Точки', icon: 'star', color: '#FF9800' },
  secret: { labelBg: 'Тайни', icon: 'visibility-off', color: '#9C27B0' },
};
