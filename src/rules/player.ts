import type { Badge } from './badges';

/** The name of players without one. Screens translate it. */
export const DEFAULT_PLAYER_NAME = 'Пътешественик';

/** Whether a typed name contains a visible character. Some characters have no width. */
export const hasVisibleName = (text: string): boolean =>
  /[^\s\p{C}\p{M}\u115F\u1160\u2800\u3164]/u.test(text);

export const getPlayerName = (user: { display_name: string } | null): string =>
  user?.display_name || DEFAULT_PLAYER_NAME;

const PREVIEW_BADGES = 8;

/** The first badges for the profile, unlocked ones before locked ones. */
export const getProfileBadges = (badges: readonly Badge[]): Badge[] => {
  const unlocked = badges.filter((badge) => badge.unlocked);
  const locked = badges.filter((badge) => !badge.unlocked);
  return [...unlocked, ...locked].slice(0, PREVIEW_BADGES);
};
