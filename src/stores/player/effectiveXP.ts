import { spentPoints } from './shopValues';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** XP without what was spent in the shop. */
export const getEffectiveXP = (): number => Math.max(0, useNTOVisitStore.getState().totalXP - spentPoints());
