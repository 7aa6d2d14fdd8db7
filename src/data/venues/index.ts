import type { Venue } from './types';

/**
 * Where to eat and sleep near a site: eating places first, best first. All of them are invented, so only builds with
 * examples have them; real houses are partners, who stand on the backend. Load this module when a screen first
 * needs it. The setting is written out in full, so that the bundler leaves the examples out of a released app.
 */
export const SITE_RESTAURANTS: Readonly<Record<number, Venue[]>> =
  process.env.EXPO_PUBLIC_EXAMPLES === '1'
    ? (require('./examples') as typeof import('./examples')).EXAMPLES
    : {};

/** Each venue once, without the number of its site: near the next one it says the same. */
export const VENUES: Readonly<Record<string, Venue>> = Object.fromEntries(
  Object.values(SITE_RESTAURANTS)
    .flat()
    .map((venue) => [venue.id.replace(/-\d+$/, ''), venue]),
);
