import { useState } from 'react';

import { prefetchVisits } from '@/components/shell/prefetchVisits';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { loadTripPlannerData } from '@/translations/loadContent';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { createTripPlan, type TripPlanResult } from './createTripPlan';
import { PlanningProgress, PLANNING_DURATION_MS } from './PlanningProgress';
import { TripPlanView } from './TripPlanView';
import { TripForm } from './TripForm';
import { useTripChoices, createTripRequest } from './useTripChoices';

/** Asks for the player's wishes, and plans a trip of one or more days. */
export function TripPlanner() {
  useLoadedProgress();
  // Loads the translated names of the towns.
  useAsyncData(loadTripPlannerData);
  const choices = useTripChoices();
  const [result, setResult] = useState<TripPlanResult>();
  const [isPlanning, setPlanning] = useState(false);

  async function generate() {
    const tripRequest = createTripRequest(choices.values);
    if (!tripRequest) return;
    setPlanning(true);
    const { visitedIds } = useNTOVisitStore.getState();
    const [newResult] = await Promise.all([
      createTripPlan(tripRequest, visitedIds, useLanguageStore.getState().locale),
      new Promise((resolve) => setTimeout(resolve, PLANNING_DURATION_MS)),
    ]);
    setResult(newResult);
    prefetchVisits(newResult.plan.days.flatMap(({ stops }) => stops.map(({ site }) => site.id)));
    setPlanning(false);
  }

  if (isPlanning) return <PlanningProgress />;
  if (result) return <TripPlanView {...result} onNew={() => setResult(undefined)} />;
  return <TripForm {...choices} onGenerate={() => void generate()} />;
}
