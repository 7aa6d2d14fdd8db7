import { useNTOVisitStore } from './useNTOVisitStore';

let spentPoints = () => 0;

/** The shop hands this in when it loads, so that progress can be read without it. */
export function registerSpentPointsGetter(getter: () => number): void {
  spentPoints = getter;
}

/** XP without what was spent in the shop. */
export const getEffectiveXP = (): number => Math.max(0, useNTOVisitStore.getState().totalXP - spentPoints());
