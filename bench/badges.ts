import { NTO_100 } from '@/data/sites';
import { type BadgeInput, computeBadges } from '@/rules/badges';

import { median } from './shared/opening';
import { tell } from './shared/tell';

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

const times = Array.from({ length: 2000 }, () => {
  const start = performance.now();
  computeBadges(input);
  return performance.now() - start;
});
// The first call also reads the rules.
tell('computeBadges, the first time', times[0]!, 'ms', { atMost: 50 });
tell('computeBadges, everything visited', median(times), 'ms', { atMost: 0.3 });
