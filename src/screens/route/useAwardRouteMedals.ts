import { useEffect } from 'react';

import { celebrateMedal, celebrateRoute } from '@/components/reveal/celebrateRoute';
import { useIsStillFocused } from '@/components/shell/useIsStillFocused';
import type { RouteSummary } from '@/data/routes/types';
import { routeProgress } from '@/rules/medals';
import { awardMedals } from '@/stores/progress/routeMedals';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

const CELEBRATION_DELAY_MS = 600;

/**
 * Pays and celebrates the medals that the player has won on the route since the last time. If the page closes before
 * the celebration starts, the home page shows it.
 */
export function useAwardRouteMedals(route: RouteSummary | undefined): void {
  const isLoaded = useNTOVisitStore((state) => state.isLoaded);
  // After a sign-in the visits of the account can arrive when the page is already open.
  const arrivals = useNTOVisitStore((state) => state.loadedUpdates);
  const isHere = useIsStillFocused();

  useEffect(() => {
    // Nothing is celebrated while another page covers the route: the player may be checking in there.
    if (!isLoaded || !route || !isHere()) return;
    const { medals } = routeProgress(route.siteIds, useNTOVisitStore.getState().visitedIds);
    void awardMedals(route, medals).then(({ tier, missionComplete }) => {
      setTimeout(() => {
        if (!isHere()) return;
        if (tier) celebrateMedal(tier, route.badge.name);
        if (missionComplete) celebrateRoute(route);
      }, CELEBRATION_DELAY_MS);
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a new `isHere` must not run it again
  }, [isLoaded, route, arrivals]);
}
