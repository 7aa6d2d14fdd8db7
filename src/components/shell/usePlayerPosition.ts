import { useCallback, useState } from 'react';

import type { Position } from '@/rules/distance';
import { currentPosition, checkLocationPermission } from '@/services/phone/location';
import { LOADING_TIMEOUT_MS, withTimeout } from '@/services/tasks';

import { useFocusOrForeground } from './useFocusOrForeground';

/**
 * The position of the player, measured each time the screen comes to the front. Undefined while the first measurement
 * runs, null when the player does not allow it or it brings nothing.
 */
export function usePlayerPosition({ isNeeded = true } = {}): Position | null | undefined {
  const [position, setPosition] = useState<Position | null>();
  useFocusOrForeground(
    useCallback(() => {
      if (!isNeeded) return;
      const measure = async () => {
        const isAllowed = await checkLocationPermission({ ask: 'once' });
        setPosition(isAllowed ? await currentPosition({ accuracy: 'balanced' }) : null);
      };
      // When it takes too long, the screen goes on without a position and gets it later. When it fails, the last one stays.
      withTimeout(LOADING_TIMEOUT_MS, measure()).catch(() => setPosition((last) => last ?? null));
    }, [isNeeded]),
  );
  return position;
}
