import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

/** What the player can spend or give away at this moment. */
export function useBalance(): number {
  useNTOVisitStore((state) => state.totalXP);
  useAuthStore((state) => state.user);
  return useShopStore((state) => state.getSpendableBalance());
}
