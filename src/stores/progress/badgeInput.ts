import { useMemo } from 'react';

import type { BadgeInput } from '@/rules/badges';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** The progress that badges depend on, from two stores. */
export function getBadgeInput(): BadgeInput {
  const { visitedIds, visitTimestamps, totalXP } = useNTOVisitStore.getState();
  const { completedTasks } = useNTOMissionStore.getState();
  return { visitedIds, visitTimestamps, totalXP, completedTasks };
}

/** The progress that badges depend on, for a component. The object changes only when one of its values does. */
export function useBadgeInput(): BadgeInput {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const visitTimestamps = useNTOVisitStore((state) => state.visitTimestamps);
  const totalXP = useNTOVisitStore((state) => state.totalXP);
  const completedTasks = useNTOMissionStore((state) => state.completedTasks);
  return useMemo(
    () => ({ visitedIds, visitTimestamps, totalXP, completedTasks }),
    [visitedIds, visitTimestamps, totalXP, completedTasks],
  );
}
