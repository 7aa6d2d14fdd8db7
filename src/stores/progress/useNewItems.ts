import { useMemo } from 'react';
import { create } from 'zustand';

import { mergeJsonValues, type JSONRecord } from '@/rules/mergeJsonValues';
import { getChangedFields } from '@/rules/progress';
import { isNumber, parseJson, readText, isRecordOf, writeText } from '@/services/storage';
import { runOnPlayerChange } from '@/stores/player/runOnPlayerChange';
import { getIdSetOptions, persistForPlayer } from '@/stores/player/persistForPlayer';
import { saveAllChanges } from '@/stores/player/persistedState';
import { sendPlayerData } from '@/stores/player/playerData';
import { getSignedInPlayerId, useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** The lists that mark new items, by the key under which the seen items are saved. */
const LISTS = [
  'badges-seen-ids',
  'cards-seen-ids',
  'ar-seen-slugs',
  'seen-medals',
  'seen-poem-ids',
  'dismissed-completed-missions',
] as const;

export type SeenListKey = (typeof LISTS)[number];

const COUNTS = 'kpi-last-seen-counts';
type Counts = Readonly<Record<string, number>>;

interface SeenState {
  /** Undefined until the phone has been read. Until then, nothing is marked as new. */
  ids: { readonly [List in SeenListKey]?: ReadonlySet<string> };
  /** How many items each collection of the home page had when the player last opened it. */
  counts?: Counts;
  /** True when everything that the account has brought to this phone is marked as seen. */
  isReady: boolean;
}

const useSeenStore = create<SeenState>()((set, get) => {
  for (const list of LISTS) {
    persistForPlayer({
      ...getIdSetOptions(list),
      get: () => get().ids[list] ?? new Set(),
      set: (seen) => set({ ids: { ...get().ids, [list]: seen } }),
    });
  }
  persistForPlayer<Counts>({
    keys: [COUNTS],
    nothing: {},
    get: () => get().counts ?? {},
    set: (counts) => set({ counts }),
    fromTexts: (texts) => parseJson(texts[COUNTS], isRecordOf(isNumber), {}),
    toTexts: (counts) => ({ [COUNTS]: Object.keys(counts).length ? JSON.stringify(counts) : null }),
    replay: (stored, saved, current) =>
      mergeJsonValues(stored as JSONRecord, getChangedFields(saved, current)) as Counts,
  });
  return { ids: {}, isReady: false };
});

/** For items that the player sees outside of their list, for example in a celebration. */
export function markAsSeen(list: SeenListKey, ids: Iterable<string>): void {
  const { ids: all } = useSeenStore.getState();
  const before = all[list] ?? new Set();
  const after = new Set([...before, ...ids]);
  if (after.size === before.size) return;
  useSeenStore.setState({ ids: { ...all, [list]: after } });
  saveAllChanges().catch(warn);
}

/** False until the player is known and their account is loaded. */
function useIsReady(): boolean {
  const isLoading = useAuthStore((state) => state.isLoading);
  return useSeenStore((state) => state.isReady) && !isLoading;
}

/** Says which items of a list are new. Items that are marked as seen are not new on the player's other phones either. */
export function useNewItems(list: SeenListKey) {
  const known = useSeenStore((state) => state.ids[list]);
  const seen = useIsReady() ? known : undefined;
  return useMemo(
    () => ({
      isNew: (id: string) => seen !== undefined && !seen.has(id),
      markSeen: (ids: Iterable<string>) => markAsSeen(list, ids),
    }),
    [list, seen],
  );
}

function markCounts(counts: Counts): void {
  useSeenStore.setState({ counts: { ...useSeenStore.getState().counts, ...counts } });
  saveAllChanges().catch(warn);
}

/** Says which collections of the home page have grown since the player last opened them. */
export function useNewCounts() {
  const known = useSeenStore((state) => state.counts);
  const counts = useIsReady() ? known : undefined;
  return {
    hasNew: (key: string, count: number) => counts !== undefined && count > (counts[key] ?? 0),
    markSeen: (key: string, count: number) => markCounts({ [key]: count }),
  };
}

const READY_PLAYER = 'player-arrived';

/** After a sign-in, marks everything that the account brings as seen: the player has won it before. */
async function prepare(): Promise<void> {
  const player = getSignedInPlayerId();
  useSeenStore.setState({ isReady: false });
  if (player && (await readText(READY_PLAYER)) !== player && !(await markAllSeen(player))) return;
  if (getSignedInPlayerId() === player) useSeenStore.setState({ isReady: true });
}

/** Returns whether the account has been loaded. */
async function markAllSeen(player: string): Promise<boolean> {
  await useNTOVisitStore.getState().syncWithSupabase();
  await sendPlayerData();
  const { visitedIds } = useNTOVisitStore.getState();
  const account = useAuthStore.getState().user?.visited_nto_ids ?? [];
  // Without a network the account is not loaded yet. The next start tries again.
  if (getSignedInPlayerId() !== player || !account.every((site) => visitedIds.has(site))) return false;
  const { COLLECTED_ID_GETTERS, getCollectionCounts } = await import('./collections');
  for (const list of LISTS) markAsSeen(list, COLLECTED_ID_GETTERS[list]());
  markCounts(getCollectionCounts());
  await writeText(READY_PLAYER, player);
  return true;
}

const warn = (error: unknown) => console.warn('Seen marks:', error);

runOnPlayerChange(() => prepare().catch(warn));
