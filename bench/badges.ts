import { NTO_100 } from '../src/data/sites';
import { type BadgeInput, computeBadges } from '@/rules/badges';

/** The app works out all badges at every change of progress, so the richest player's call has to stay cheap. */
const input: BadgeInput = {
  visitedIds: new Set(NTO_100.map((site) => site.id)),
  visitTimestamps: Object.fromEntries(
    // No visit in the early hours: the search for one has to look at them all.
    NTO_100.map((site) => [site.id, new Date(2025, 5, 1 + (site.id % 28), 14).toISOString()]),
  ),
  totalXP: 60_000,
  completedTasks: Array.from({ length: 400 }, (_, i) => ({
    siteId: i % 219,
    taskIndex: 0,
    taskType: 'photo',
  })),
};

const CALLS = 2000;
const times = Array.from({ length: CALLS }, () => {
  const start = performance.now();
  computeBadges(input);
  return performance.now() - start;
});
const first = times[0]!;
times.sort((a, b) => a - b);

console.log(
  `computeBadges, everything visited: ${times[CALLS / 2]!.toFixed(3)} ms (median), ${first.toFixed(3)} ms (first call)`,
);
