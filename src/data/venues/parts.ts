import type { Venue } from './types';

/**
 * No Bulgarian number begins with 0 after the country code. The venues are invented, and a curious tap on
 * one of their numbers must not ring at a stranger's.
 */
export const phone = (number: string) => `+359 000 ${number}`;

/** A venue stands in the list of each site it is near, every time under an id of its own. */
export const near = (siteId: number, venues: Venue[]): Venue[] =>
  venues.map((venue) => ({ ...venue, id: `${venue.id}-${siteId}` }));

/** The same venues for several sites that lie close together. */
export const around = (siteIds: number[], venues: Venue[]): Record<number, Venue[]> =>
  Object.fromEntries(siteIds.map((siteId) => [siteId, near(siteId, venues)]));
