import { useMemo } from 'react';

import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

/**
 * The player's row in the account, with the points and visits of this phone. The row lacks what was won without a
 * network, and the home page would show other numbers.
 */
export function useOwnProfile(): UserProfile | null {
  const user = useAuthStore((state) => state.user);
  const xp = useNTOVisitStore((state) => state.totalXP);
  const visits = useNTOVisitStore((state) => state.visitedIds.size);
  const spentPoints = useShopStore((state) => state.spentPoints);
  return useMemo(
    () => user && { ...user, xp, shop_spent_points: spentPoints, total_visits: visits },
    [user, xp, spentPoints, visits],
  );
}
