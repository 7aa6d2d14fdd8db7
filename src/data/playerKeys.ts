/**
 * Stored keys that leave the phone with a player. What is in none of these lists stays: the times of first
 * visits, the language, the introduction, the legendary badges already shown.
 */
const progress = [
  'nto-visited-sites',
  'nto-local-xp',
  'nto-claimed-group-bonuses',
  'nto-daily-visits',
  'nto-daily-claimed',
  'nto-mission-progress',
  'card-quiz-passed',
  'site-quiz-attempts',
  'shop-spent-points',
  'shop-purchased-cards',
  'shop-purchased-stamps',
  'shop-monthly-stamps',
  'shop-chest-history',
  'shop-active-booster',
];

/** After a password sign-in or a registration: the account's own progress takes the place of the guest's. */
export const WIPED_AT_SIGN_IN: readonly string[] = [...progress, 'cards-seen-ids'];

/** At sign-out, together with the scratched portrait of every hero. */
export const WIPED_AT_SIGN_OUT: readonly string[] = [
  ...progress,
  'chat-visited-ids',
  'artifacts_local_found',
  'ar-seen-slugs',
  'badges-seen-ids',
  'dismissed-completed-missions',
  'seen-medals',
  'seen-poem-ids',
  'pending-medal-reveal',
];

export const WIPED_AT_DELETION: readonly string[] = [
  ...progress,
  'chat-visited-ids',
  'artifacts_local_found',
  'ar-seen-slugs',
  'myth-user-progress',
  'level-skin-active',
  'tts-enabled',
];

export const scratchedKey = (heroSlug: string): string => `hero-scratched-${heroSlug}`;
