import { useLoaded } from '@/components/ui/useLoaded';
import { flatKm, type NTOSite, siteById } from '@/data/sites';
import { currentPosition, locationAllowed } from '@/services/phone/location';

/** Uses the position only if the user has already allowed it. */
async function findNearestSite(ids: readonly number[]): Promise<NTOSite | undefined> {
  const sites = ids.flatMap((id) => siteById(id) ?? []);
  if (sites.length < 2 || !(await locationAllowed({ ask: false }))) return sites[0];
  const { latitude, longitude } = await currentPosition({ accuracy: 'balanced', limit: 3_000 });
  const getDistance = (site: NTOSite) => flatKm(latitude, longitude, site);
  return sites.reduce((nearest, site) => (getDistance(site) < getDistance(nearest) ? site : nearest));
}

/** The site that is closest to the player, or the first one while the position is unknown. */
export function useNearestSite(ids: readonly number[]): NTOSite | undefined {
  const { value } = useLoaded(findNearestSite, ids);
  return value ?? siteById(ids[0] ?? 0);
}
