import { spentPoints } from '@/stores/player/shopValues';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** The player's XP without the points that were spent in the shop. */
export const getEffectiveXP = (): number => Math.max(0, useNTOVisitStore.getState().totalXP - spentPoints());
