import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { VictoryScreen } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { NTO_100 } from '@/data/sites';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { isVictoryDue, useVictoryStore } from '@/stores/useVictoryStore';

const SITE_COUNT = NTO_100.length;

/** Celebrates the visit to the last site once the player is back on the home screen. */
export function useCelebrateVictory(): void {
  useEffect(
    () =>
      useNTOVisitStore.subscribe((now, before) => {
        const isWon = before.visitedIds.size < SITE_COUNT && now.visitedIds.size >= SITE_COUNT;
        if (isWon && now.loadedUpdates === before.loadedUpdates) useVictoryStore.getState().markAllVisited();
      }),
    [],
  );

  const isDue = useVictoryStore(isVictoryDue);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isDue || !isFocused) return;
    useVictoryStore.getState().markShown();
    celebrate(VictoryScreen, { totalBadges: SITE_COUNT });
  }, [isDue, isFocused]);
}
