import { useRetryOnline } from '@/components/shell/useRetryOnline';
import { useLoaded, type Loadable } from '@/components/ui/useLoaded';
import type { Venue } from '@/data/venues/types';
import { directoryVenues, loadSiteVenues } from '@/services/server/partnerVenues';

/** So long one waits for the partners. Then the venues that come with the app are better than nothing. */
const PATIENCE = 1_500;

async function directoryAfterAWhile(siteId: number): Promise<readonly Venue[]> {
  await new Promise((resolve) => setTimeout(resolve, PATIENCE));
  return directoryVenues(siteId);
}

/** What is near a site, within a moment also on one bar of signal. */
export function useSiteVenues(siteId: number): Loadable<readonly Venue[]> {
  const whole = useLoaded(loadSiteVenues, siteId);
  const directory = useLoaded(directoryAfterAWhile, siteId);
  useRetryOnline(directory);
  return { ...directory, value: whole.value ?? directory.value };
}
