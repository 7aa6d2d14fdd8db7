import type { Badge } from './badges';
import { getLevelForXP, getNextLevel, getXPToNextLevel } from './levels';

/** What a player is called who came without a name, in every language. */
export const DEFAULT_NAME = 'Пътешественик';

interface Row {
  display_name: string;
  xp: number | null;
  shop_spent_points: number | null;
  total_visits: number | null;
}

/** Whether a typed name shows anything. Some characters have no width. */
export const isName = (text: string): boolean => /[^\s\p{C}\p{M}\u115F\u1160\u2800\u3164]/u.test(text);

export const nameOf = (user: Pick<Row, 'display_name'> | null): string => user?.display_name || DEFAULT_NAME;

/** The points that count for rank and level: what was earned without what was spent. */
export const scoreOf = (user: Pick<Row, 'xp' | 'shop_spent_points'> | null): number =>
  Math.max(0, (user?.xp ?? 0) - (user?.shop_spent_points ?? 0));

/** The figures of the profile. Those of an account come from its row, a guest's from the phone. */
export function figuresOf(
  { isAuthenticated, user }: { isAuthenticated: boolean; user: Row | null },
  phone: { totalXP: number; visitedIds: ReadonlySet<number> },
) {
  const xp = isAuthenticated ? scoreOf(user) : phone.totalXP;
  const level = getLevelForXP(xp);
  return {
    name: nameOf(user),
    xp,
    level,
    next: getNextLevel(level),
    progress: getXPToNextLevel(xp),
    visits: (isAuthenticated ? user?.total_visits : undefined) ?? phone.visitedIds.size,
  };
}

/** A taste of the badges: the unlocked ones first, each group in the order of the catalogue. */
export const previewOf = (badges: readonly Badge[]): Badge[] =>
  [...badges.filter((badge) => badge.unlocked), ...badges.filter((badge) => !badge.unlocked)].slice(0, 8);
