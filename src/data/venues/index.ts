import type { Venue } from './types';

/**
 * Example restaurants and hotels near each site. Restaurants come first, and the best of each kind is first.
 *
 * All of them are invented, so only builds with examples include them. Real ones are business partners on the server.
 * Load this file when a screen needs it. The bundler leaves the examples out of a release only if the environment
 * variable is written out in full.
 */
export const SITE_RESTAURANTS: Readonly<Record<number, Venue[]>> =
  process.env.EXPO_PUBLIC_EXAMPLES === '1'
    ? (require('./examples') as typeof import('./examples')).EXAMPLE_VENUES
    : {};

/** Each venue once, by its id without the site id. A venue near several sites has the same texts everywhere. */
export const VENUES_BY_ID: Readonly<Record<string, Venue>> = Object.fromEntries(
  Object.values(SITE_RESTAURANTS)
    .flat()
    .map((venue) => [venue.id.replace(/-\d+$/, ''), venue]),
);
