import { useRetryOnline } from '@/components/shell/useRetryOnline';
import { useLoaded, type Loadable } from '@/components/ui/useLoaded';
import type { Venue } from '@/data/venues/types';
import { isExample } from '@/rules/venues';
import { directoryVenues, loadSiteVenues } from '@/services/server/partnerVenues';

/** So long one waits for the partners. Then the venues that come with the app are better than nothing. */
const PATIENCE = 1_500;

async function directoryAfterAWhile(siteId: number): Promise<readonly Venue[]> {
  await new Promise((resolve) => setTimeout(resolve, PATIENCE));
  return directoryVenues(siteId);
}

/** Partners stand first, unless they come late: then somebody is reading, and nothing may move under the finger. */
async function partnersInTheirPlace(siteId: number): Promise<readonly Venue[]> {
  const asked = Date.now();
  const venues = await loadSiteVenues(siteId);
  if (Date.now() - asked < PATIENCE) return venues;
  return [...venues.filter(isExample), ...venues.filter((venue) => !isExample(venue))];
}

/** What is near a site, within a moment also on one bar of signal. */
export function useSiteVenues(siteId: number): Loadable<readonly Venue[]> {
  const whole = useLoaded(partnersInTheirPlace, siteId);
  const directory = useLoaded(directoryAfterAWhile, siteId).value;
  const venues = { ...whole, value: whole.value ?? (directory?.length ? directory : undefined) };
  useRetryOnline(venues);
  return venues;
}
