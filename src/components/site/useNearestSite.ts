import { useAsyncData } from '@/components/ui/useAsyncData';
import { approximateDistanceKm, type NTOSite, getSiteById } from '@/data/sites';
import { currentPosition, checkLocationPermission } from '@/services/phone/location';

/** Uses the position only if the user has already allowed it. */
async function findNearestSite(ids: readonly number[]): Promise<NTOSite | undefined> {
  const sites = ids.flatMap((id) => getSiteById(id) ?? []);
  if (sites.length < 2 || !(await checkLocationPermission({ ask: false }))) return sites[0];
  const { latitude, longitude } = await currentPosition({ accuracy: 'balanced', limit: 3_000 });
  const getDistance = (site: NTOSite) => approximateDistanceKm(latitude, longitude, site);
  return sites.reduce((nearest, site) => (getDistance(site) < getDistance(nearest) ? site : nearest));
}

/** The site that is closest to the player, or the first one while the position is unknown. */
export function useNearestSite(ids: readonly number[]): NTOSite | undefined {
  const { value } = useAsyncData(findNearestSite, ids);
  return value ?? getSiteById(ids[0] ?? 0);
}
