import { useRetryOnline } from '@/components/shell/useRetryOnline';
import { useLoaded, type Loadable } from '@/components/ui/useLoaded';
import type { Venue } from '@/data/venues/types';
import { isExample } from '@/rules/venues';
import { directoryVenues, loadSiteVenues } from '@/services/server/partnerVenues';

/** After this time the built-in venues are shown without the partners. */
const PARTNERS_TIMEOUT_MS = 1_500;

async function loadDirectoryAfterTimeout(siteId: number): Promise<readonly Venue[]> {
  await new Promise((resolve) => setTimeout(resolve, PARTNERS_TIMEOUT_MS));
  return directoryVenues(siteId);
}

/** Partners come first. If they load late they come last, so that the list that is already visible does not move. */
async function loadSortedVenues(siteId: number): Promise<readonly Venue[]> {
  const startTime = Date.now();
  const venues = await loadSiteVenues(siteId);
  if (Date.now() - startTime < PARTNERS_TIMEOUT_MS) return venues;
  return [...venues.filter(isExample), ...venues.filter((venue) => !isExample(venue))];
}

/** The restaurants and hotels near a site. With a weak signal, the built-in ones appear first. */
export function useSiteVenues(siteId: number): Loadable<readonly Venue[]> {
  const allVenues = useLoaded(loadSortedVenues, siteId);
  const directory = useLoaded(loadDirectoryAfterTimeout, siteId).value;
  const venues = { ...allVenues, value: allVenues.value ?? (directory?.length ? directory : undefined) };
  useRetryOnline(venues);
  return venues;
}
