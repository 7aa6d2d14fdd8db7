import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

/** The points for level and ranking: all earned XP minus the points spent in the shop. Also known without a network. */
export const useUnspentXP = (): number => {
  const totalXP = useNTOVisitStore((state) => state.totalXP);
  return Math.max(0, totalXP - useShopStore((state) => state.spentPoints));
};
