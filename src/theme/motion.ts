import { Easing, Platform } from 'react-native';

/** Milliseconds of the ordinary movements; celebrations have timelines of their own. */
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

/** For movements of `transform` and `opacity` alone. A browser has no native driver and would say so each time. */
export const nativeDriver = Platform.OS !== 'web';

/**
 * For movements without end. A browser counts every running one as an interaction, and lists everywhere in the app
 * wait for the end of all interactions before they draw more rows.
 */
export const endless = { useNativeDriver: nativeDriver, isInteraction: false } as const;
