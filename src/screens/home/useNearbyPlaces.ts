import { useCallback, useEffect, useMemo, useState } from 'react';

import { fetchStamps } from '@/components/shell/fetchStamps';
import { useAtFront } from '@/components/shell/useAtFront';
import { flatKm, getNTONearby, type NTOSite } from '@/data/sites';
import type { Position } from '@/rules/distance';
import { currentPosition, locationAllowed } from '@/services/phone/location';

export type NearbyPlace = Pick<NTOSite, 'id' | 'name' | 'category'> & {
  distanceM: number;
  xp: number;
};

/** Whoever gives no position stands in the middle of it. */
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

/** Measured each time the page comes to the front: the traveller has moved on since breakfast. */
export function useNearbyPlaces(): { places: NearbyPlace[]; loading: boolean } {
  const [here, setHere] = useState<Position>();
  useAtFront(
    useCallback(() => {
      const locate = async () => {
        if (!(await locationAllowed({ ask: 'once' }))) return setHere(SOFIA);
        setHere(await currentPosition({ accuracy: 'balanced', limit: 10_000 }));
      };
      // Without satellites the last place is the best guess.
      locate().catch(() => setHere((last) => last ?? SOFIA));
    }, []),
  );
  const places = useMemo(() => (here ? placesNear(here) : []), [here]);
  useEffect(() => {
    if (here !== SOFIA) fetchStamps(places.map(({ id }) => id));
  }, [here, places]);
  return { places, loading: !here };
}
