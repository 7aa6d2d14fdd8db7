import { useLoaded } from '@/components/ui/useLoaded';
import { flatKm, getNTONearby, type NTOSite } from '@/data/sites';
import type { Position } from '@/rules/distance';
import { currentPosition, locationAllowed } from '@/services/phone/location';

export type NearbyPlace = Pick<NTOSite, 'id' | 'name' | 'category'> & {
  distanceM: number;
  xp: number;
};

const SOFIA: Position = { latitude: 42.6977, longitude: 23.3219 };

/** What the card promises; the check-in pays by rules of its own. */
export const xpForCat = (category: string): number =>
  category === 'fortress' || category === 'church' ? 75 : category === 'nature' ? 60 : 50;

function placesNear({ latitude, longitude }: Position): NearbyPlace[] {
  return getNTONearby(latitude, longitude, 50)
    .slice(0, 10)
    .map((site) => {
      const { id, name, category } = site;
      const distanceM = 1000 * flatKm(latitude, longitude, site);
      return { id, name, category, distanceM, xp: xpForCat(category) };
    });
}

/** Without an answer the traveller stands in the middle of Sofia. */
async function findPlaces(): Promise<NearbyPlace[]> {
  const locate = async () =>
    (await locationAllowed()) ? currentPosition({ accuracy: 'balanced', limit: 10_000 }) : SOFIA;
  return placesNear(await locate().catch(() => SOFIA));
}

/** Asked once while the home page lives. */
export function useNearbyPlaces(): { places: NearbyPlace[]; loading: boolean } {
  const { value: places } = useLoaded(findPlaces);
  return { places: places ?? [], loading: !places };
}
