import { Easing, Platform } from 'react-native';

/** Durations in milliseconds, and the easing of ordinary animations. Celebrations have their own timelines. */
export const motion = {
  press: 80,
  release: 120,
  swap: 120,
  dialog: 160,
  appear: 220,
  sheet: 260,
  fill: 500,
  starTurn: 2400,
  ease: Easing.out(Easing.cubic),
} as const;

/**
 * The `useNativeDriver` option of animations that change only `transform` and `opacity`. Browsers have no native
 * driver, and would log a warning for each animation.
 */
export const hasNativeDriver = Platform.OS !== 'web';

/**
 * Options for looping animations. By default react-native-web counts each running animation as an interaction, and
 * every FlatList waits for all interactions to end before it renders more rows.
 */
export const loopAnimationOptions = { useNativeDriver: hasNativeDriver, isInteraction: false } as const;

/** Within this time after a tap, another one on the same spot was not meant for what has appeared there. */
export const DOUBLE_TAP_MS = 400;
