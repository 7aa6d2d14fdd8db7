import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/**
 * Whether the progress of a signed-in player may still have to reach this phone. With a weak signal that takes a while, and
 * zeros would look as if everything were lost.
 */
export function useIsProgressLoading(): boolean {
  const mayHaveProgress = useAuthStore(({ isAuthenticated, user }) => isAuthenticated && user?.xp !== 0);
  const hasProgress = useNTOVisitStore(({ visitedIds, totalXP }) => visitedIds.size > 0 || totalXP > 0);
  return mayHaveProgress && !hasProgress;
}
