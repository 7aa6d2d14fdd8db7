import { useEffect, useState } from 'react';

import { type GeoTarget, seenFrom } from '@/rules/geoAR';
import { currentPosition, locationAllowed } from '@/services/phone/location';

type Spot = ReturnType<typeof seenFrom> | 'refused' | 'lost';

/** Where the thing is from here: one look at the position when the screen opens. */
export function useSpot(target: GeoTarget): Spot | undefined {
  const [spot, setSpot] = useState<Spot>();
  const [asked] = useState(target);
  useEffect(() => {
    let here = true;
    const find = async (): Promise<Spot> =>
      (await locationAllowed()) ? seenFrom(await currentPosition(), asked) : 'refused';
    void find()
      .catch(() => 'lost' as const)
      .then((found) => here && setSpot(found));
    return () => {
      here = false;
    };
  }, [asked]);
  return spot;
}
