import type { Venue } from './types';

/** A number that cannot exist, because the venues are invented: no Bulgarian number begins with 0 after +359. */
export const createFakePhoneNumber = (number: string) => `+359 000 ${number}`;

/** The list of a site. The site id makes the venue ids unique, because a venue can be near several sites. */
export const createVenuesNearSite = (siteId: number, venues: Venue[]): Venue[] =>
  venues.map((venue) => ({ ...venue, id: `${venue.id}-${siteId}` }));

/** The lists of several sites with the same venues. */
export const createVenuesNearSites = (siteIds: number[], venues: Venue[]): Record<number, Venue[]> =>
  Object.fromEntries(siteIds.map((siteId) => [siteId, createVenuesNearSite(siteId, venues)]));
