import type { Hero } from '@/data/heroes';
import { fillPlaceholders } from '@/translations/fillPlaceholders';
import type { Dictionary } from '@/translations/useLanguageStore';

/** For example "1848 – 1876". Legendary heroes have only one approximate year BC. */
export const formatHeroYears = ({ yearFrom, yearTo }: Hero, t: Dictionary): string =>
  yearTo === null ? fillPlaceholders(t.heroes.yearBefore, { year: -yearFrom }) : `${yearFrom} – ${yearTo}`;
