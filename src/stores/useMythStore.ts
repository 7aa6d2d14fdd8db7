import { create } from 'zustand';

import {
  joinMythProgress,
  type MythListName,
  type MythProgress,
  getMythXPReward,
  getNewMythDiscoveries,
  EMPTY_MYTH_PROGRESS,
} from '@/rules/mythProgress';
import { COMPLETE_MYTH_PROGRESS, getMythsOfVisits } from '@/rules/myths';
import { loadMythRows, loadMythProgress, reportMythDiscovery } from '@/services/server/myths';
import {
  type TypeGuard,
  isRecord,
  isString,
  isListOf,
  parseJson,
  readJson,
  isRecordOf,
  hasShape,
  writeJson,
} from '@/services/storage';
import { createTaskQueue } from '@/services/tasks';
import { RESULT_MESSAGES } from '@/data/resultMessages';
import { type Creature, CREATURES } from '@/data/myths/creatures';
import { MAGIC_ITEMS, type MagicItem } from '@/data/myths/items';
import { type MythRowsByTable, updateMyths } from '@/data/myths/updateMyths';
import { type MysticalPlace, MYSTICAL_PLACES } from '@/data/myths/places';

import { runOnPlayerChange } from './player/runOnPlayerChange';
import { persistOnPhone, waitUntilLoaded, saveAllChanges } from './player/persistedState';
import { addBeforeSignOutListener, addPlayerResetListener } from './player/playerData';
import { getSignedInPlayerId } from './useAuthStore';
import { useNTOVisitStore } from './useNTOVisitStore';

interface MythState {
  /** The discoveries of the player who is signed in. */
  userProgress: MythProgress;
  isLoaded: boolean;
  load(): Promise<void>;

  /** Each resolves to whether the discovery is new, and pays its XP once. Legends pay nothing. */
  visitPlace(slug: string): Promise<boolean>;
  discoverCreature(slug: string): Promise<boolean>;
  discoverItem(slug: string): Promise<boolean>;
  readLegend(slug: string): Promise<boolean>;
  /** Adds the myths of sites that were visited earlier, without XP. Resolves to the number of new places. */
  syncVisitedPlaces(visitedIds: ReadonlySet<number>): Promise<number>;
  /** All myths. Rows of the backend replace the built-in ones with the same slug. */
  creatures: readonly Creature[];
  magicItems: readonly MagicItem[];
  mysticalPlaces: readonly MysticalPlace[];
  /** Loads those rows and saves them, so that they are also there without a network. */
  fetchAll(): Promise<void>;
  /** Gives phone and account the same discoveries. */
  syncWithSupabase(): Promise<void>;

  isPlaceVisited(slug: string): boolean;
  isCreatureDiscovered(slug: string): boolean;
  isItemDiscovered(slug: string): boolean;
  isLegendRead(slug: string): boolean;
  discoveredCount(): Record<'creatures' | 'items' | 'places' | 'legends', number>;
  /** For the developer page. Not saved: it ends when the app is closed. */
  devUnlockAll(): Promise<void>;
}

/** By player id. Several players may use the same phone. */
type Records = Readonly<Record<string, MythProgress>>;

const STORED_AS = 'myth-user-progress';
const slugs = isListOf(isString);
const records = isRecordOf(
  hasShape<MythProgress>({
    creatures_discovered: slugs,
    items_discovered: slugs,
    places_visited: slugs,
    legends_read: slugs,
  }),
) as TypeGuard<Records>;

const ROWS_STORED_AS = 'newer-myths';
const rowsOfTables = isRecordOf(isListOf(isRecord)) as TypeGuard<MythRowsByTable>;

/** Creates new lists, so that components render again. */
function renew(rows: MythRowsByTable): void {
  if (!Object.values(rows).some((table) => table.length)) return;
  updateMyths(rows);
  useMythStore.setState({
    creatures: [...CREATURES],
    magicItems: [...MAGIC_ITEMS],
    mysticalPlaces: [...MYSTICAL_PLACES],
  });
}

async function renewFromPhone(): Promise<MythRowsByTable> {
  const kept = await readJson(ROWS_STORED_AS, rowsOfTables, {});
  renew(kept);
  return kept;
}

const warn = (error: unknown) => console.warn('Myths:', error);

export const useMythStore = create<MythState>()((set, get) => {
  let known: Records = {};
  let everything: MythProgress | undefined;

  const of = (player: string | undefined) => (player && known[player]) || EMPTY_MYTH_PROGRESS;

  function remember(next: Records) {
    known = next;
    set({ userProgress: everything ?? of(getSignedInPlayerId()) });
  }

  const phone = persistOnPhone<Records>({
    keys: [STORED_AS],
    get: () => known,
    set: remember,
    fromTexts: (texts) => parseJson(texts[STORED_AS], records, {}),
    toTexts: (all) => ({ [STORED_AS]: Object.keys(all).length ? JSON.stringify(all) : null }),
    replay: (stored, before, now) => {
      const changed = Object.entries(now).filter(([player, myths]) => myths !== before[player]);
      const joined = changed.map(([player, myths]) => [
        player,
        joinMythProgress(stored[player] ?? EMPTY_MYTH_PROGRESS, myths),
      ]);
      return { ...stored, ...Object.fromEntries(joined) };
    },
  });

  const add = (player: string, myths: MythProgress) =>
    remember({ ...known, [player]: joinMythProgress(of(player), myths) });

  const inTurn = createTaskQueue();

  async function join(): Promise<void> {
    const player = getSignedInPlayerId();
    if (!player) return;
    const account = await loadMythProgress(player);
    add(player, account);
    await saveAllChanges();
    for (const [list, slug] of getNewMythDiscoveries(account, of(player)))
      await reportMythDiscovery(player, list, slug);
  }

  async function discover(list: MythListName, slug: string): Promise<boolean> {
    await waitUntilLoaded().catch(warn);
    const player = getSignedInPlayerId();
    if (!player) return false;
    const win = getMythXPReward(list, slug);
    const isNew = !of(player)[list].includes(slug);
    if (isNew) add(player, { ...EMPTY_MYTH_PROGRESS, [list]: [slug] });
    // The account pays each discovery only once. Myths that `syncVisitedPlaces` has added are not paid yet.
    const paid = win.xp
      ? useNTOVisitStore.getState().creditXP(win, RESULT_MESSAGES.gains.bonus)
      : saveAllChanges();
    await paid.catch(warn);
    if (isNew) void get().syncWithSupabase();
    return isNew;
  }

  const has = (list: MythListName) => (slug: string) => get().userProgress[list].includes(slug);

  addPlayerResetListener(() => set({ userProgress: EMPTY_MYTH_PROGRESS }));
  addBeforeSignOutListener(() => get().syncWithSupabase());

  return {
    userProgress: EMPTY_MYTH_PROGRESS,
    isLoaded: false,

    load: async () => {
      await phone.load().catch(warn);
      set({ isLoaded: true });
      void get().syncWithSupabase();
    },

    visitPlace: (slug) => discover('places_visited', slug),
    discoverCreature: (slug) => discover('creatures_discovered', slug),
    discoverItem: (slug) => discover('items_discovered', slug),
    readLegend: (slug) => discover('legends_read', slug),

    syncVisitedPlaces: async (visitedIds) => {
      await waitUntilLoaded().catch(warn);
      const player = getSignedInPlayerId();
      const found = player ? getNewMythDiscoveries(of(player), getMythsOfVisits(visitedIds)) : [];
      if (!player || !found.length) return 0;
      add(player, getMythsOfVisits(visitedIds));
      await saveAllChanges().catch(warn);
      void get().syncWithSupabase();
      return found.filter(([list]) => list === 'places_visited').length;
    },

    creatures: CREATURES,
    magicItems: MAGIC_ITEMS,
    mysticalPlaces: MYSTICAL_PLACES,
    fetchAll: async () => {
      const kept = await renewFromPhone();
      try {
        const rows = { ...kept, ...(await loadMythRows()) };
        if (JSON.stringify(rows) === JSON.stringify(kept)) return;
        renew(rows);
        await writeJson(ROWS_STORED_AS, rows);
      } catch (error) {
        warn(error);
      }
    },

    syncWithSupabase: () => inTurn(join).catch(warn),

    isPlaceVisited: has('places_visited'),
    isCreatureDiscovered: has('creatures_discovered'),
    isItemDiscovered: has('items_discovered'),
    isLegendRead: has('legends_read'),

    discoveredCount: () => {
      const { creatures_discovered, items_discovered, places_visited, legends_read } = get().userProgress;
      return {
        creatures: creatures_discovered.length,
        items: items_discovered.length,
        places: places_visited.length,
        legends: legends_read.length,
      };
    },

    devUnlockAll: async () => {
      everything = COMPLETE_MYTH_PROGRESS;
      remember(known);
    },
  };
});

runOnPlayerChange(() => useMythStore.getState().load());
void renewFromPhone();
