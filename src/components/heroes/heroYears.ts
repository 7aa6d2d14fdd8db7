import type { Hero } from '@/data/heroes';
import { fill } from '@/translations/fill';
import type { Dictionary } from '@/translations/useLanguageStore';

/** For example "1848 – 1876". Legendary heroes have only one approximate year BC. */
export const heroYears = ({ yearFrom, yearTo }: Hero, t: Dictionary): string =>
  yearTo === null ? fill(t.heroes.yearBefore, { year: -yearFrom }) : `${yearFrom} – ${yearTo}`;
