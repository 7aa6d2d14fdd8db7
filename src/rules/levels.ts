import { LEVELS, type Level } from '@/data/levels';

/** The level that an XP figure holds; the first one for anything below 0 or not a number. */
export const getLevelForXP = (xp: number): Level =>
  LEVELS.findLast((level) => level.xpRequired <= xp) ?? LEVELS[0];

/** Undefined at the top. */
export const getNextLevel = ({ level }: Level): Level | undefined =>
  LEVELS.find((entry) => entry.level === level + 1);

export interface LevelProgress {
  current: number;
  needed: number;
  percent: number;
}

/** The way from this level to the next. At the top there is none: the whole figure counts as done. */
export function getXPToNextLevel(xp: number): LevelProgress {
  const level = getLevelForXP(xp);
  const { xpRequired } = level;
  const next = getNextLevel(level);
  if (!next) return { current: xp, needed: xp, percent: 100 };
  const current = xp - xpRequired;
  const needed = next.xpRequired - xpRequired;
  return { current, needed, percent: Math.round((current / needed) * 100) };
}
