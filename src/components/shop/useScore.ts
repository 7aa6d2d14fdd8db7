import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

/** What counts for level and ranking: everything won without what the shop took. */
export const useScore = (): number => {
  const won = useNTOVisitStore((state) => state.totalXP);
  return Math.max(0, won - useShopStore((state) => state.spentPoints));
};
