import type { IconName } from '@/data/icons';

export interface Level {
  level: number;
  titleBg: string;
  titleEn: string;
  /** The XP at which this level begins. */
  xpRequired: number;
  icon: IconName;
  color: string;
}

/** In ascending order, which the level rules rely on. The server has a copy in `private.level_for`. */
// prettier-ignore
export const LEVELS: readonly [Level, ...Level[]] = [
  { level: 1, titleBg: 'Турист', titleEn: 'Tourist', xpRequired: 0, icon: 'person', color: '#8D6E63' },
  { level: 2, titleBg: 'Пътешественик', titleEn: 'Traveler', xpRequired: 300, icon: 'hiking', color: '#C8A84E' },
  { level: 3, titleBg: 'Изследовател', titleEn: 'Explorer', xpRequired: 1000, icon: 'explore', color: '#4CAF50' },
  { level: 4, titleBg: 'Историк', titleEn: 'Historian', xpRequired: 3000, icon: 'school', color: '#2196F3' },
  { level: 5, titleBg: 'Герой', titleEn: 'Hero', xpRequired: 7000, icon: 'shield', color: '#FF9800' },
  { level: 6, titleBg: 'Пазител на българската история', titleEn: 'Guardian of History', xpRequired: 12000, icon: 'auto-awesome', color: '#9C27B0' },
  { level: 7, titleBg: 'Хан', titleEn: 'Khan', xpRequired: 20000, icon: 'castle', color: '#F44336' },
  { level: 8, titleBg: 'Цар', titleEn: 'Tsar', xpRequired: 35000, icon: 'star', color: '#FFD700' },
  { level: 9, titleBg: 'Легенда', titleEn: 'Legend', xpRequired: 50000, icon: 'military-tech', color: '#E040FB' },
];

/** The server has a copy of the visit rewards and of the check-in distance in `perform_checkin`. */
export const XP_REWARDS = {
  VISIT: 30,
  FIRST_VISIT_BONUS: 20,
  /** Not XP, but the largest distance from a site for a check-in, in metres. */
  MAX_CHECKIN_DISTANCE: 200,
  DAILY_CHALLENGE_BONUS: 50,
  DAILY_CHALLENGE_TARGET: 2,
  UNESCO_BONUS: 200,
  REVIEW: 15,
  PHOTO: 10,
  QUIZ_CORRECT: 15,
  STORY_READ: 10,
  DAILY_STREAK_7: 75,
} as const;

/** The XP for a new badge, by its rarity. */
export const BADGE_XP = {
  common: 20,
  uncommon: 40,
  rare: 75,
  epic: 120,
  legendary: 200,
} as const;
