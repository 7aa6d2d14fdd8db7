import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { XP_REWARDS } from '@/data/levels';
import { distanceMetres, type Position } from '@/rules/distance';
import { currentPosition, locationAllowed } from '@/services/phone/location';

const CHECK_INTERVAL_MS = 30_000;

/**
 * Whether the player has come to the site. Only the page in front measures the position, because it costs battery, and
 * only until the player is there: from then on they may walk around. The check-in measures again.
 */
export function useIsNear(site: Position, isVisited: boolean): boolean {
  const [isNear, setIsNear] = useState(false);
  const { latitude, longitude } = site;
  useFocusEffect(
    useCallback(() => {
      if (isVisited) return;
      let isInFront = true;
      async function measure() {
        if (!(await locationAllowed({ ask: 'once' }))) return;
        const position = await currentPosition({ accuracy: 'balanced' });
        if (!isInFront) return;
        const near = distanceMetres(position, { latitude, longitude }) <= XP_REWARDS.MAX_CHECKIN_DISTANCE;
        setIsNear(near);
        if (near) clearInterval(timer);
      }
      // Without a permission or a position, the next measurement may succeed.
      const tryToMeasure = () => void measure().catch(() => undefined);
      const timer = setInterval(tryToMeasure, CHECK_INTERVAL_MS);
      tryToMeasure();
      return () => {
        isInFront = false;
        clearInterval(timer);
      };
    }, [latitude, longitude, isVisited]),
  );
  return isNear;
}
