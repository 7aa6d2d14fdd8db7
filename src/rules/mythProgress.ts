/** Slugs in order of discovery. The fields have the names of the columns in the database. */
export interface MythProgress {
  readonly creatures_discovered: readonly string[];
  readonly items_discovered: readonly string[];
  readonly places_visited: readonly string[];
  readonly legends_read: readonly string[];
}

export type MythListName = keyof MythProgress;

export const EMPTY_MYTH_PROGRESS: MythProgress = {
  creatures_discovered: [],
  items_discovered: [],
  places_visited: [],
  legends_read: [],
};

/** The server's name for a discovery of each list, and its XP. */
export const MYTH_DISCOVERIES: Readonly<Record<MythListName, { entity: string; xp: number }>> = {
  places_visited: { entity: 'place', xp: 50 },
  creatures_discovered: { entity: 'creature', xp: 150 },
  items_discovered: { entity: 'item', xp: 30 },
  legends_read: { entity: 'legend', xp: 0 },
};

/** The id makes sure that a discovery is paid once, even when several phones report it. */
export const getMythXPReward = (list: MythListName, slug: string) => {
  const { entity, xp } = MYTH_DISCOVERIES[list];
  return { id: `myth:${entity}:${slug}`, xp };
};

const LISTS = Object.keys(MYTH_DISCOVERIES) as MythListName[];

export const createMythProgress = (toList: (list: MythListName) => readonly string[]): MythProgress =>
  Object.fromEntries(LISTS.map((list) => [list, toList(list)])) as Record<MythListName, readonly string[]>;

/** The discoveries of both, without duplicates. */
export const joinMythProgress = (a: MythProgress, b: MythProgress): MythProgress =>
  createMythProgress((list) => [...new Set([...a[list], ...b[list]])]);

/** The discoveries in `more` that are missing in `known`. */
export const getNewMythDiscoveries = (known: MythProgress, more: MythProgress): [MythListName, string][] =>
  LISTS.flatMap((list) =>
    more[list]
      .filter((slug) => !known[list].includes(slug))
      .map((slug): [MythListName, string] => [list, slug]),
  );
