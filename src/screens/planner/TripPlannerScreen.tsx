import { useState } from 'react';

import { fetchStamps } from '@/components/shell/fetchStamps';
import { useLoaded } from '@/components/ui/useLoaded';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { loadTrips } from '@/translations/stories';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { drawUpPlan, type DrawnPlan } from './drawUpPlan';
import { PlanningPause, PAUSE } from './PlanningPause';
import { PlanView } from './PlanView';
import { TripForm } from './TripForm';
import { useTripChoices, wishOf } from './useTripChoices';

/** Asks for the player's wishes, and plans a trip of one or more days. */
export function TripPlanner() {
  useLoadedProgress();
  // Loads the translated names of the towns.
  useLoaded(loadTrips);
  const choices = useTripChoices();
  const [result, setResult] = useState<DrawnPlan>();
  const [isPlanning, setPlanning] = useState(false);

  async function generate() {
    const tripRequest = wishOf(choices.values);
    if (!tripRequest) return;
    setPlanning(true);
    const { visitedIds } = useNTOVisitStore.getState();
    const [newResult] = await Promise.all([
      drawUpPlan(tripRequest, visitedIds, useLanguageStore.getState().locale),
      new Promise((resolve) => setTimeout(resolve, PAUSE)),
    ]);
    setResult(newResult);
    fetchStamps(newResult.plan.days.flatMap(({ stops }) => stops.map(({ site }) => site.id)));
    setPlanning(false);
  }

  if (isPlanning) return <PlanningPause />;
  if (result) return <PlanView {...result} onNew={() => setResult(undefined)} />;
  return <TripForm {...choices} onGenerate={() => void generate()} />;
}
