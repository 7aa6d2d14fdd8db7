import { useEffect, useState } from 'react';

import { type GeoARTarget, locateTarget } from '@/rules/geoAR';
import { currentPosition, checkLocationPermission } from '@/services/phone/location';

type Spot = ReturnType<typeof locateTarget> | 'refused' | 'failed';

/** Distance and direction to the target, measured once when the screen opens. */
export function useTargetDirection(target: GeoARTarget): Spot | undefined {
  const [spot, setSpot] = useState<Spot>();
  const [firstTarget] = useState(target);
  useEffect(() => {
    let isMounted = true;
    const measure = async (): Promise<Spot> =>
      (await checkLocationPermission()) ? locateTarget(await currentPosition(), firstTarget) : 'refused';
    void measure()
      .catch(() => 'failed' as const)
      .then((found) => isMounted && setSpot(found));
    return () => {
      isMounted = false;
    };
  }, [firstTarget]);
  return spot;
}
