import { useLoaded } from '@/components/ui/useLoaded';
import { getNTONearby, type NTOSite } from '@/data/sites';
import type { Position } from '@/rules/distance';
import { currentPosition, locationAllowed } from '@/services/location';

export type NearbyPlace = Pick<NTOSite, 'id' | 'name' | 'category'> & {
  /** Metres, and the same in words. */
  distanceM: number;
  distance: string;
  xp: number;
};

const SOFIA: Position = { latitude: 42.6977, longitude: 23.3219 };
const METRES_PER_DEGREE = 111_000;

export const formatDist = (metres: number): string =>
  metres < 1000 ? `${Math.round(metres)} м` : `${(metres / 1000).toFixed(1)} км`;

/** What the card promises; the check-in pays by rules of its own. */
export const xpForCat = (category: string): number =>
  category === 'fortress' || category === 'church' ? 75 : category === 'nature' ? 60 : 50;

export function placesNear(position: Position): NearbyPlace[] {
  const { latitude, longitude } = position;
  return getNTONearby(latitude, longitude, 50)
    .slice(0, 10)
    .map(({ id, name, category, ...site }) => {
      const dy = (site.latitude - latitude) * METRES_PER_DEGREE;
      const dx = (site.longitude - longitude) * METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);
      const distanceM = Math.hypot(dx, dy);
      return { id, name, category, distanceM, distance: formatDist(distanceM), xp: xpForCat(category) };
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
  const places = useLoaded(findPlaces);
  return { places: places ?? [], loading: !places };
}
