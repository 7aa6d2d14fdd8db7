/** What a player has discovered, by slug, in order of discovery. Named as the columns of the account's row. */
export interface MythProgress {
  readonly creatures_discovered: readonly string[];
  readonly items_discovered: readonly string[];
  readonly places_visited: readonly string[];
  readonly legends_read: readonly string[];
}

export type MythList = keyof MythProgress;

export const NO_MYTHS: MythProgress = {
  creatures_discovered: [],
  items_discovered: [],
  places_visited: [],
  legends_read: [],
};

/** What a discovery is called on the server, and what it pays in XP. */
export const MYTH_LISTS: Readonly<Record<MythList, { entity: string; xp: number }>> = {
  places_visited: { entity: 'place', xp: 50 },
  creatures_discovered: { entity: 'creature', xp: 150 },
  items_discovered: { entity: 'item', xp: 30 },
  legends_read: { entity: 'legend', xp: 0 },
};

/** A discovery, under the name by which it pays once on whatever phone. */
export const mythWin = (list: MythList, slug: string) => {
  const { entity, xp } = MYTH_LISTS[list];
  return { id: `myth:${entity}:${slug}`, xp };
};

const LISTS = Object.keys(MYTH_LISTS) as MythList[];

export const mapMyths = (toList: (list: MythList) => readonly string[]): MythProgress =>
  Object.fromEntries(LISTS.map((list) => [list, toList(list)])) as Record<MythList, readonly string[]>;

/** Nothing that one of the two knows is lost. */
export const joinMyths = (a: MythProgress, b: MythProgress): MythProgress =>
  mapMyths((list) => [...new Set([...a[list], ...b[list]])]);

/** What `more` has discovered beyond `known`. */
export const newMyths = (known: MythProgress, more: MythProgress): [MythList, string][] =>
  LISTS.flatMap((list) =>
    more[list].filter((slug) => !known[list].includes(slug)).map((slug): [MythList, string] => [list, slug]),
  );
