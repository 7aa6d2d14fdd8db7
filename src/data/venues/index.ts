import { banskoVenues } from './bansko';
import { mountainVenues } from './mountains';
import { seaVenues } from './sea';
import { townVenues } from './towns';
import type { Venue } from './types';

/**
 * Where to eat and sleep near a site: eating places first, best first. All of them are invented; real places
 * join through the partners' rows on the backend. Load this module when a screen first needs it.
 */
export const SITE_RESTAURANTS: Readonly<Record<number, Venue[]>> = {
  ...banskoVenues,
  ...seaVenues,
  ...mountainVenues,
  ...townVenues,
};
