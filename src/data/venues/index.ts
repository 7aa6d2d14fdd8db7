import { banskoVenues } from './bansko';
import { eastVenues } from './east';
import { mountainVenues } from './mountains';
import { northVenues } from './north';
import { seaVenues } from './sea';
import { southVenues } from './south';
import { townVenues } from './towns';
import type { Venue } from './types';
import { westVenues } from './west';

/**
 * Where to eat and sleep near a site: eating places first, best first. All of them are invented; real places
 * join through the partners' rows on the backend. Load this module when a screen first needs it.
 */
export const SITE_RESTAURANTS: Readonly<Record<number, Venue[]>> = {
  ...banskoVenues,
  ...seaVenues,
  ...mountainVenues,
  ...townVenues,
  ...westVenues,
  ...northVenues,
  ...southVenues,
  ...eastVenues,
};

/** Each venue once, without the number of its site: near the next one it says the same. */
export const VENUES: Readonly<Record<string, Venue>> = Object.fromEntries(
  Object.values(SITE_RESTAURANTS)
    .flat()
    .map((venue) => [venue.id.replace(/-\d+$/, ''), venue]),
);
