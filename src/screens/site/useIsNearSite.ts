import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { isNearEnough } from '@/rules/checkin';
import { getDistanceMetres, type Position } from '@/rules/distance';
import { currentPosition, checkLocationPermission } from '@/services/phone/location';

const CHECK_INTERVAL_MS = 30_000;

/**
 * Whether the player has reached the site. Only the focused page measures the position, because it costs battery. Once
 * the player is near, measuring stops: the check-in measures again.
 */
export function useIsNearSite(site: Position, isVisited: boolean): boolean {
  const [isNear, setIsNear] = useState(false);
  const { latitude, longitude } = site;
  useFocusEffect(
    useCallback(() => {
      if (isVisited) return;
      let isFocused = true;
      async function measure() {
        if (!(await checkLocationPermission({ ask: 'once' }))) return;
        const position = await currentPosition({ accuracy: 'balanced' });
        if (!isFocused) return;
        const hasArrived = isNearEnough(getDistanceMetres(position, { latitude, longitude }));
        setIsNear(hasArrived);
        if (hasArrived) clearInterval(timer);
      }
      // Without a permission or a position, the next measurement may succeed.
      const tryToMeasure = () => void measure().catch(() => undefined);
      const timer = setInterval(tryToMeasure, CHECK_INTERVAL_MS);
      tryToMeasure();
      return () => {
        isFocused = false;
        clearInterval(timer);
      };
    }, [latitude, longitude, isVisited]),
  );
  return isNear;
}
