import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import type { RouteStage } from '@/data/routes/types';
import { milestoneOf } from '@/rules/milestone';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { Stage } from './Stage';

/** The stages one below the other, along a road. */
export function Stages({ color, stages }: { color: string; stages: readonly RouteStage[] }) {
  const [openOrder, setOpenOrder] = useState<number>();
  const visitedIds = useVisitsWhileHere();
  const next = stages.find((stage) => !visitedIds.has(stage.siteId));
  const toggleStage = (order: number) => setOpenOrder(order === openOrder ? undefined : order);

  return stages.map((stage, index) => {
    const milestone = milestoneOf(stage.subtitle);
    return (
      <Stage
        key={stage.order}
        {...{ color, stage, index }}
        // A year stands beside the road where it begins, not at every stop.
        milestone={milestone === milestoneOf(stages[index - 1]?.subtitle) ? undefined : milestone}
        isVisited={visitedIds.has(stage.siteId)}
        isNext={stage === next}
        isLast={index === stages.length - 1}
        isOpen={stage.order === openOrder}
        onToggle={() => toggleStage(stage.order)}
      />
    );
  });
}

/** Whoever comes back from a check-in sees the road grow: nothing changes while the page is out of sight. */
function useVisitsWhileHere(): ReadonlySet<number> {
  const now = useNTOVisitStore((state) => state.visitedIds);
  const isHere = useIsFocused();
  const [seen, setSeen] = useState(now);
  if (isHere && seen !== now) setSeen(now);
  return seen;
}
