import type { Hero } from '@/data/heroes';
import { fill } from '@/translations/fill';
import type { Dictionary } from '@/translations/useLanguageStore';

/** "1848 – 1876". Of somebody out of a legend only an age is known, long before the common era. */
export const heroYears = ({ yearFrom, yearTo }: Hero, t: Dictionary): string =>
  yearTo === null ? fill(t.heroes.yearBefore, { year: -yearFrom }) : `${yearFrom} – ${yearTo}`;
