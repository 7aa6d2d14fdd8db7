import type { Venue } from '@/data/venues/types';
import { venueFromBusiness, type BusinessRow } from '@/rules/venues';

import { backend } from './backend';

/** The checked business partners near a site. None when the backend does not answer: the directory is there too. */
export async function fetchSiteBusinessVenues(siteId: number): Promise<Venue[]> {
  try {
    const supabase = await backend();
    const { data } = await supabase
      .from('businesses')
      .select('*, business_photos(photo_url, sort_order), business_ratings(rating)')
      .eq('nto_id', siteId)
      .eq('is_active', true)
      .eq('is_verified', true);
    return ((data ?? []) as BusinessRow[]).map(venueFromBusiness);
  } catch {
    return [];
  }
}

/** Where to eat and to sleep near a site: partners first, then the directory that comes with the app. */
export async function loadSiteVenues(siteId: number): Promise<Venue[]> {
  const [{ SITE_RESTAURANTS }, partners] = await Promise.all([
    import('@/data/venues'),
    fetchSiteBusinessVenues(siteId),
  ]);
  return [...partners, ...(SITE_RESTAURANTS[siteId] ?? [])];
}
