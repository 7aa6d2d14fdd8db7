import { banskoVenues } from './bansko';
import { eastVenues } from './east';
import { mountainVenues } from './mountains';
import { northVenues } from './north';
import { seaVenues } from './sea';
import { southVenues } from './south';
import { townVenues } from './towns';
import type { Venue } from './types';
import { westVenues } from './west';

/** Invented restaurants and hotels by site id, which show how business partners will look. */
export const EXAMPLE_VENUES: Readonly<Record<number, Venue[]>> = {
  ...banskoVenues,
  ...seaVenues,
  ...mountainVenues,
  ...townVenues,
  ...westVenues,
  ...northVenues,
  ...southVenues,
  ...eastVenues,
};
