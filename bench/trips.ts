import { PLANNER_CITIES } from '@/data/trips/towns';
import { generatePlan } from '@/rules/tripPlan';

/** A press must not be felt: three days with the whole country in reach, from every town there is. */
const times = PLANNER_CITIES.map((start) => {
  const before = performance.now();
  generatePlan({ start, hours: 24, interest: 'all', transport: 'car', budget: 1000, people: 2 }, new Set());
  return performance.now() - before;
});
const first = times[0]!;
times.sort((a, b) => a - b);

console.log(
  `generatePlan, the whole country: ${times[Math.floor(times.length / 2)]!.toFixed(2)} ms (median), ${first.toFixed(1)} ms (first call)`,
);
