import type { Badge } from './badges';
import { getLevelForXP, getNextLevel, getXPToNextLevel } from './levels';

/** The name of players without one. Screens translate it. */
export const DEFAULT_PLAYER_NAME = 'Пътешественик';

interface UserRow {
  display_name: string;
  xp: number | null;
  shop_spent_points: number | null;
  total_visits: number | null;
}

/** Whether a typed name contains a visible character. Some characters have no width. */
export const hasVisibleName = (text: string): boolean =>
  /[^\s\p{C}\p{M}\u115F\u1160\u2800\u3164]/u.test(text);

export const getPlayerName = (user: Pick<UserRow, 'display_name'> | null): string =>
  user?.display_name || DEFAULT_PLAYER_NAME;

/** The points for ranking and level: earned XP minus the points spent in the shop. */
const getUnspentXP = (user: Pick<UserRow, 'xp' | 'shop_spent_points'> | null): number =>
  Math.max(0, (user?.xp ?? 0) - (user?.shop_spent_points ?? 0));

/** The numbers on the profile. Accounts have them in their database row, guests on the phone. */
export function getPlayerStats(
  { isAuthenticated, user }: { isAuthenticated: boolean; user: UserRow | null },
  phone: { totalXP: number; visitedIds: ReadonlySet<number> },
) {
  const xp = isAuthenticated ? getUnspentXP(user) : phone.totalXP;
  const level = getLevelForXP(xp);
  return {
    name: getPlayerName(user),
    xp,
    level,
    next: getNextLevel(level),
    progress: getXPToNextLevel(xp),
    visits: (isAuthenticated ? user?.total_visits : undefined) ?? phone.visitedIds.size,
  };
}

const PREVIEW_BADGES = 8;

/** The first badges for the profile, unlocked ones before locked ones. */
export const getProfileBadges = (badges: readonly Badge[]): Badge[] => {
  const unlocked = badges.filter((badge) => badge.unlocked);
  const locked = badges.filter((badge) => !badge.unlocked);
  return [...unlocked, ...locked].slice(0, PREVIEW_BADGES);
};
