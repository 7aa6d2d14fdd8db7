import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

const subtract = (totalXP: number, spentPoints: number) => Math.max(0, totalXP - spentPoints);

/** The points for level and ranking: all earned XP minus the points spent in the shop. */
export const getUnspentXP = (): number =>
  subtract(useNTOVisitStore.getState().totalXP, useShopStore.getState().spentPoints);

/** The same, for a component. */
export function useUnspentXP(): number {
  const totalXP = useNTOVisitStore((state) => state.totalXP);
  const spentPoints = useShopStore((state) => state.spentPoints);
  return subtract(totalXP, spentPoints);
}
