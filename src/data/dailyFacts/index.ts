import type { Days } from './types';

export { FALLBACK_FACTS } from './general';
export type { DailyFact, Days } from './types';

/** Nobody needs to carry a whole year of facts: a month loads on its first day. */
const MONTHS: readonly (() => Promise<{ facts: Days }>)[] = [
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

/** `month` counts from 1. */
export const factsOfMonth = async (month: number): Promise<Days> => (await MONTHS[month - 1]!()).facts;
