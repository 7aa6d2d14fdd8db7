import { NTO_100 } from '@/data/sites';
import { type BadgeInput, computeBadges } from '@/rules/badges';

import { median } from './shared/timeToElement';
import { reportMeasurement } from './shared/report';

/** The app computes all badges at every change of progress, so this must be quick with all sites visited. */
const input: BadgeInput = {
  visitedIds: new Set(NTO_100.map((site) => site.id)),
  visitTimestamps: Object.fromEntries(
    // No visits early in the morning, so that the badge for them checks every visit.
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
// The first call also prepares the badge rules.
reportMeasurement('computeBadges, the first time', times[0]!, 'ms', { atMost: 50 });
reportMeasurement('computeBadges, everything visited', median(times), 'ms', { atMost: 0.3 });
