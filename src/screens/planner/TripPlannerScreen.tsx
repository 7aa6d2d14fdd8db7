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

/** Where do we go on Saturday? A few choices, and a trip by days. */
export function TripPlanner() {
  useLoadedProgress();
  // The names of the towns in the traveller's language.
  useLoaded(loadTrips);
  const choices = useTripChoices();
  const [plan, setPlan] = useState<DrawnPlan>();
  const [isPlanning, setPlanning] = useState(false);

  async function generate() {
    const wish = wishOf(choices.values);
    if (!wish) return;
    setPlanning(true);
    const { visitedIds } = useNTOVisitStore.getState();
    const [drawn] = await Promise.all([
      drawUpPlan(wish, visitedIds, useLanguageStore.getState().locale),
      new Promise((resolve) => setTimeout(resolve, PAUSE)),
    ]);
    setPlan(drawn);
    fetchStamps(drawn.plan.days.flatMap(({ stops }) => stops.map(({ site }) => site.id)));
    setPlanning(false);
  }

  if (isPlanning) return <PlanningPause />;
  if (plan) return <PlanView {...plan} onNew={() => setPlan(undefined)} />;
  return <TripForm {...choices} onGenerate={() => void generate()} />;
}
