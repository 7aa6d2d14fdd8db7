import { useAsyncData, type AsyncData } from '@/components/ui/useAsyncData';
import type { Venue } from '@/data/venues/types';
import { isExampleVenue } from '@/rules/venues';
import { loadDirectoryVenues, loadSiteVenues } from '@/services/server/partnerVenues';

/** After this time the built-in venues are shown without the partners. */
const PARTNERS_TIMEOUT_MS = 1_500;

async function loadDirectoryAfterTimeout(siteId: number): Promise<readonly Venue[]> {
  await new Promise((resolve) => setTimeout(resolve, PARTNERS_TIMEOUT_MS));
  return loadDirectoryVenues(siteId);
}

/** Partners come first. If they load late they come last, so that the list that is already visible does not move. */
async function loadSortedVenues(siteId: number): Promise<readonly Venue[]> {
  const startTime = Date.now();
  const venues = await loadSiteVenues(siteId);
  if (Date.now() - startTime < PARTNERS_TIMEOUT_MS) return venues;
  return [...venues.filter(isExampleVenue), ...venues.filter((venue) => !isExampleVenue(venue))];
}

/** The restaurants and hotels near a site. With a weak signal, the built-in ones appear first. */
export function useSiteVenues(siteId: number): AsyncData<readonly Venue[]> {
  const allVenues = useAsyncData(loadSortedVenues, siteId);
  const directory = useAsyncData(loadDirectoryAfterTimeout, siteId).value;
  return { ...allVenues, value: allVenues.value ?? (directory?.length ? directory : undefined) };
}
