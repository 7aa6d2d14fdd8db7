import type { Venue } from '@/data/venues/types';
import { loadVenueTexts } from '@/translations/loadContent';
import { applyVenueCorrections, venueFromBusiness, type BusinessListing } from '@/rules/venues';

import { getBackendClient } from './backend';
import { getBusinessPicture } from './businessPictures';

/** The verified business partners near a site. Undefined when the backend cannot be reached. */
async function loadPartners(siteId: number): Promise<Venue[] | undefined> {
  try {
    const supabase = await getBackendClient();
    const { data } = await supabase
      .from('businesses')
      .select('*, business_photos(photo_url, sort_order), business_ratings(rating)')
      .eq('nto_id', siteId)
      .eq('is_active', true)
      .eq('is_verified', true);
    return (data as BusinessListing[] | null)
      ?.map(venueFromBusiness)
      .map((venue) => ({ ...venue, image: venue.image && getBusinessPicture(venue.image.uri) }));
  } catch {
    return undefined;
  }
}

/** The verified business partners near a site. Empty when the backend cannot be reached. No screen uses it yet. */
export const fetchSiteBusinessVenues = async (siteId: number): Promise<Venue[]> =>
  (await loadPartners(siteId)) ?? [];

/** The venues near a site that are built into the app, so they are available offline. */
export async function loadDirectoryVenues(siteId: number): Promise<readonly Venue[]> {
  const [{ SITE_RESTAURANTS }] = await Promise.all([import('@/data/venues'), loadVenueTexts()]);
  return SITE_RESTAURANTS[siteId] ?? [];
}

async function loadCorrections() {
  try {
    const supabase = await getBackendClient();
    const [hidden, overrides] = await Promise.all([
      supabase.from('hidden_restaurants').select('restaurant_id'),
      supabase.from('custom_restaurants').select('*'),
    ]);
    return {
      hiddenIds: new Set((hidden.data ?? []).map((row) => row.restaurant_id)),
      overrides: overrides.data ?? [],
    };
  } catch {
    return { hiddenIds: new Set<string>(), overrides: [] };
  }
}

/**
 * Restaurants and hotels near a site: partners first, then the built-in directory with its corrections. Rejects when both
 * are missing, because an empty list would mean that there are no venues.
 */
export async function loadSiteVenues(siteId: number): Promise<Venue[]> {
  const [directory, partners, { hiddenIds, overrides }] = await Promise.all([
    loadDirectoryVenues(siteId),
    loadPartners(siteId),
    loadCorrections(),
  ]);
  if (!partners && !directory.length) throw new Error('the partners could not be read');
  return [...(partners ?? []), ...applyVenueCorrections(directory, hiddenIds, overrides)];
}
