import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { celebrateMedal } from '@/components/reveal/celebrateRoute';
import { takePendingMedal } from '@/stores/progress/routeMedals';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** Celebrates a medal that was won on a route page once the player is back on the home screen. */
export function useCelebratePendingMedal(): void {
  const isFocused = useIsFocused();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  useEffect(() => {
    if (!isFocused) return;
    void takePendingMedal().then(
      (medal) => medal && setTimeout(() => celebrateMedal(medal.tier, medal.badgeName), 800),
    );
  }, [isFocused, visitedIds]);
}
