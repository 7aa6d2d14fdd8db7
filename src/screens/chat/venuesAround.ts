import type { Position } from '@/rules/distance';
import { getNearestSites } from '@/rules/guide/context';
import type { VenuesBySite } from '@/rules/guide/systemPrompts';
import { loadSiteVenues } from '@/services/server/partnerVenues';
import { SHOW_EXAMPLE_VENUES } from '@/services/settings';
import { withTimeout } from '@/services/tasks';
import { useLanguageStore } from '@/translations/useLanguageStore';

const MAX_SITES = 3;
const PARTNERS_TIMEOUT_MS = 2_000;

/**
 * Restaurants and hotels of the app, and partners of the nearest sites from the backend. Rejects when nothing could be
 * loaded, because "there are none" would not be true.
 */
export async function loadVenuesAround(from: Position | null): Promise<VenuesBySite> {
  const { SITE_RESTAURANTS } = await import('@/data/venues');
  const near = from ? getNearestSites(from, MAX_SITES) : [];
  const asked = near.map(async ({ id }) => ({
    [id]: await withTimeout(PARTNERS_TIMEOUT_MS, loadSiteVenues(id)),
  }));
  const answers = await Promise.all(asked.map((one) => one.catch(() => ({}))));
  const known: VenuesBySite = Object.assign({}, SITE_RESTAURANTS, ...answers);
  if (from && !Object.keys(known).length) throw new Error('the partners could not be read');
  return known;
}

/** Says that the venues of the demo are invented. */
export const getExamplesNotice = (): string =>
  SHOW_EXAMPLE_VENUES ? `_${useLanguageStore.getState().t.restaurant.examples}_` : '';
