import type { Position } from '@/rules/distance';
import { getNearestSites } from '@/rules/guide/context';
import type { VenuesBySite } from '@/rules/guide/systemPrompts';
import { loadSiteVenues } from '@/services/server/partnerVenues';
import { EXAMPLES } from '@/services/settings';
import { within } from '@/services/tasks';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** How many sites around a traveller are asked for their partners, and how long. */
const SITES = 3;
const PATIENCE = 2_000;

/**
 * Where one eats and sleeps: what comes with the app, and the partners around a place, whom only the backend knows.
 * It fails when nobody knows: "there are none" would not be true.
 */
export async function loadVenuesAround(from: Position | null): Promise<VenuesBySite> {
  const { SITE_RESTAURANTS } = await import('@/data/venues');
  const near = from ? getNearestSites(from, SITES) : [];
  const asked = near.map(async ({ id }) => ({ [id]: await within(PATIENCE, loadSiteVenues(id)) }));
  const answers = await Promise.all(asked.map((one) => one.catch(() => ({}))));
  const known: VenuesBySite = Object.assign({}, SITE_RESTAURANTS, ...answers);
  if (from && !Object.keys(known).length) throw new Error('the partners could not be read');
  return known;
}

/** So that nobody drives to an invented inn. */
export const getExamplesNotice = (): string =>
  EXAMPLES ? `_${useLanguageStore.getState().t.restaurant.examples}_` : '';
