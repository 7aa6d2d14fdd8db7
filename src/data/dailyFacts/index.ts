import type { FactsByDate } from './types';

export { FALLBACK_FACTS } from './general';
export type { DailyFact, FactsByDate } from './types';

/** The app loads only the facts of the current month. */
const MONTHS: readonly (() => Promise<{ facts: FactsByDate }>)[] = [
  () => import('./january'),
  () => import('./february'),
  () => import('./march'),
  () => import('./april'),
  () => import('./may'),
  () => import('./june'),
  () => import('./july'),
  () => import('./august'),
  () => import('./september'),
  () => import('./october'),
  () => import('./november'),
  () => import('./december'),
];

/** Loads the facts of a month from 1 to 12. */
export const loadFactsOfMonth = async (month: number): Promise<FactsByDate> =>
  (await MONTHS[month - 1]!()).facts;
