import { useLoaded } from '@/components/ui/useLoaded';
import { flatKm, type NTOSite, siteById } from '@/data/sites';
import { currentPosition, locationAllowed } from '@/services/phone/location';

/** Only with a permission that was given before: nobody is asked for it here. */
async function nearestOf(ids: readonly number[]): Promise<NTOSite | undefined> {
  const sites = ids.flatMap((id) => siteById(id) ?? []);
  if (sites.length < 2 || !(await locationAllowed({ ask: false }))) return sites[0];
  const { latitude, longitude } = await currentPosition({ accuracy: 'balanced', limit: 3_000 });
  const distance = (site: NTOSite) => flatKm(latitude, longitude, site);
  return sites.reduce((best, site) => (distance(site) < distance(best) ? site : best));
}

/** Of several sites the one that is closest to the traveller; the first, as long as nobody knows. */
export function useNearestSite(ids: readonly number[]): NTOSite | undefined {
  const { value } = useLoaded(nearestOf, ids);
  return value ?? siteById(ids[0] ?? 0);
}
