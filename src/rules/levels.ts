import { LEVELS, type Level } from '@/data/levels';

/** Level 1 for a negative number or NaN. */
export const getLevelForXP = (xp: number): Level =>
  LEVELS.findLast((level) => level.xpRequired <= xp) ?? LEVELS[0];

/** Undefined for the highest level. */
export const getNextLevel = ({ level }: Level): Level | undefined =>
  LEVELS.find((entry) => entry.level === level + 1);

export interface LevelProgress {
  current: number;
  needed: number;
  percent: number;
}

/** Progress from the current level to the next. At the highest level it is always complete. */
export function getXPToNextLevel(xp: number): LevelProgress {
  const level = getLevelForXP(xp);
  const { xpRequired } = level;
  const next = getNextLevel(level);
  if (!next) return { current: xp, needed: xp, percent: 100 };
  const current = xp - xpRequired;
  const needed = next.xpRequired - xpRequired;
  return { current, needed, percent: Math.round((current / needed) * 100) };
}
