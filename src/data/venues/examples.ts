import { banskoVenues } from './bansko';
import { eastVenues } from './east';
import { mountainVenues } from './mountains';
import { northVenues } from './north';
import { seaVenues } from './sea';
import { southVenues } from './south';
import { townVenues } from './towns';
import type { Venue } from './types';
import { westVenues } from './west';

/** Invented houses near every site, so that one sees what partners will look like. */
export const EXAMPLES: Readonly<Record<number, Venue[]>> = {
  ...banskoVenues,
  ...seaVenues,
  ...mountainVenues,
  ...townVenues,
  ...westVenues,
  ...northVenues,
  ...southVenues,
  ...eastVenues,
};
