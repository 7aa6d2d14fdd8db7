import { useEffect } from 'react';

import { celebrateMedal, celebrateRoute } from '@/components/reveal/celebrateRoute';
import { useIsHere } from '@/components/shell/useIsHere';
import type { RouteHead } from '@/data/routes/types';
import { routeProgress } from '@/rules/medals';
import { awardMedals } from '@/stores/progress/routeMedals';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

const BEFORE_REVEAL = 600;

/**
 * Pays and celebrates, when the page opens, what the route has reached since the last time. Who leaves before the
 * celebration starts meets the medal on the home page.
 */
export function useMedalAward(route: RouteHead | undefined): void {
  const isLoaded = useNTOVisitStore((state) => state.isLoaded);
  // After a sign-in the account's visits can come later than the page. Nothing is paid or shown twice.
  const arrivals = useNTOVisitStore((state) => state.arrivals);
  const isHere = useIsHere();

  useEffect(() => {
    // Below the page of a stop, where somebody may just be checking in, the route keeps quiet.
    if (!isLoaded || !route || !isHere()) return;
    const { medals } = routeProgress(route.siteIds, useNTOVisitStore.getState().visitedIds);
    void awardMedals(route, medals).then(({ tier, missionComplete }) => {
      setTimeout(() => {
        if (!isHere()) return;
        if (tier) celebrateMedal(tier, route.badge.name);
        if (missionComplete) celebrateRoute(route);
      }, BEFORE_REVEAL);
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- `isHere` is asked, not followed
  }, [isLoaded, route, arrivals]);
}
