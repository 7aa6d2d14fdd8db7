import { PLANNER_CITIES, RESORTS, type Town } from '@/data/trips/towns';

import { indexByName, type NameIndex } from './findByName';
import { transliterate } from './transliterate';

/** The start towns of the planner for `findByName`, in alphabetical order. */
export const indexTowns = (
  translate = (name: string) => name,
  compareNames?: (one: string, other: string) => number,
): NameIndex<Town> =>
  indexByName(
    compareNames ? [...PLANNER_CITIES].sort((a, b) => compareNames(a.name, b.name)) : PLANNER_CITIES,
    ({ name }) => ({
      names: [translate(name), transliterate(name)],
      nicknames: translate(RESORTS[name] ?? '').split('; '),
    }),
  );
