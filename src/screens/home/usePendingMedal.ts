import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { celebrateMedal } from '@/components/reveal/celebrateRoute';
import { takePendingMedal } from '@/stores/progress/routeMedals';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** The medal that a route's page has left shows a moment after the traveller is back home. */
export function usePendingMedal(): void {
  const isHere = useIsFocused();
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  useEffect(() => {
    if (!isHere) return;
    void takePendingMedal().then(
      (medal) => medal && setTimeout(() => celebrateMedal(medal.tier, medal.badgeName), 800),
    );
  }, [isHere, visitedIds]);
}
