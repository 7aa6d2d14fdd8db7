import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { VictoryScreen } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import { NTO_100 } from '@/data/sites';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useVictoryStore } from '@/stores/useVictoryStore';

const ALL = NTO_100.length;

/** The finale comes when the last of all sites is visited while the home page lives, and waits until it is seen. */
export function useVictory(): void {
  useEffect(
    () =>
      useNTOVisitStore.subscribe((now, before) => {
        const isWon = before.visitedIds.size < ALL && now.visitedIds.size >= ALL;
        if (isWon && now.arrivals === before.arrivals) void useVictoryStore.getState().allVisited();
      }),
    [],
  );

  const isDue = useVictoryStore((state) => state.isDue);
  const isHere = useIsFocused();
  useEffect(() => {
    if (!isDue || !isHere) return;
    useVictoryStore.getState().shown();
    celebrate(VictoryScreen, { totalBadges: ALL });
  }, [isDue, isHere]);
}
