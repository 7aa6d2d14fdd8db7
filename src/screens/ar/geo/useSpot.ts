import { useEffect, useState } from 'react';

import { type GeoTarget, seenFrom } from '@/rules/geoAR';
import { currentPosition, locationAllowed } from '@/services/phone/location';

type Spot = ReturnType<typeof seenFrom> | 'refused' | 'failed';

/** Distance and direction to the target, measured once when the screen opens. */
export function useSpot(target: GeoTarget): Spot | undefined {
  const [spot, setSpot] = useState<Spot>();
  const [firstTarget] = useState(target);
  useEffect(() => {
    let isMounted = true;
    const measure = async (): Promise<Spot> =>
      (await locationAllowed()) ? seenFrom(await currentPosition(), firstTarget) : 'refused';
    void measure()
      .catch(() => 'failed' as const)
      .then((found) => isMounted && setSpot(found));
    return () => {
      isMounted = false;
    };
  }, [firstTarget]);
  return spot;
}
