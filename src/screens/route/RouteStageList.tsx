import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import type { RouteStage } from '@/data/routes/types';
import { findYearInText } from '@/rules/findYearInText';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { RouteStageItem } from './RouteStageItem';

export function RouteStageList({ color, stages }: { color: string; stages: readonly RouteStage[] }) {
  const [openOrder, setOpenOrder] = useState<number>();
  const visitedIds = useVisitedIdsWhileFocused();
  const next = stages.find((stage) => !visitedIds.has(stage.siteId));
  const toggleStage = (order: number) => setOpenOrder(order === openOrder ? undefined : order);

  return stages.map((stage, index) => {
    const milestone = findYearInText(stage.subtitle);
    return (
      <RouteStageItem
        key={stage.order}
        {...{ color, stage, index }}
        // Stages in a row with the same year show it only once.
        milestone={milestone === findYearInText(stages[index - 1]?.subtitle) ? undefined : milestone}
        isVisited={visitedIds.has(stage.siteId)}
        isNext={stage === next}
        isLast={index === stages.length - 1}
        isOpen={stage.order === openOrder}
        onToggle={() => toggleStage(stage.order)}
      />
    );
  });
}

/** Ignores visits while the page is not focused, so that the player sees the road grow after a check-in. */
function useVisitedIdsWhileFocused(): ReadonlySet<number> {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const isFocused = useIsFocused();
  const [shownIds, setShownIds] = useState(visitedIds);
  if (isFocused && shownIds !== visitedIds) setShownIds(visitedIds);
  return shownIds;
}
