import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

/** The points that the player can spend or give away. */
export function usePointsBalance(): number {
  // The balance depends on these stores too, so the component must render again when they change.
  useNTOVisitStore((state) => state.totalXP);
  useAuthStore((state) => state.user);
  return useShopStore((state) => state.getSpendableBalance());
}
