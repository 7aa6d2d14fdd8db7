import { spentPoints } from '@/stores/player/shopValues';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** XP without what was spent in the shop. */
export const getEffectiveXP = (): number => Math.max(0, useNTOVisitStore.getState().totalXP - spentPoints());
