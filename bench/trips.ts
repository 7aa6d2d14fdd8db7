import { PLANNER_CITIES } from '@/data/trips/towns';
import { generatePlan } from '@/rules/tripPlan';

import { median } from './shared/timeToElement';
import { reportMeasurement } from './shared/report';

/** Measures the longest trip plans: three days with the whole country in reach, from every town. */
const times = PLANNER_CITIES.map((start) => {
  const before = performance.now();
  generatePlan({ start, hours: 24, interest: 'all', transport: 'car', budget: 1000, people: 2 }, new Set());
  return performance.now() - before;
});
reportMeasurement('generatePlan, the first time', times[0]!, 'ms', { atMost: 100 });
reportMeasurement('generatePlan, the whole country', median(times), 'ms', { atMost: 5 });
