import { useMemo } from 'react';
import { create } from 'zustand';

import { joinValues, type Values } from '@/rules/joinValues';
import { newFields } from '@/rules/progress';
import { isNumber, parse, readText, recordOf, writeText } from '@/services/storage';
import { followPlayer } from '@/stores/player/followPlayer';
import { idsUnder, keepForPlayer } from '@/stores/player/keepForPlayer';
import { saveAll } from '@/stores/player/kept';
import { deliverPlayerData } from '@/stores/player/playerData';
import { signedInPlayer, useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** The lists that mark new items, by the key of what was seen. `collected.ts` says what they hold. */
const LISTS = [
  'badges-seen-ids',
  'cards-seen-ids',
  'ar-seen-slugs',
  'seen-medals',
  'seen-poem-ids',
  'dismissed-completed-missions',
] as const;

export type SeenList = (typeof LISTS)[number];

const COUNTS = 'kpi-last-seen-counts';
type Counts = Readonly<Record<string, number>>;

interface SeenState {
  /** Undefined until the phone has been read. Nothing is new before that. */
  ids: { readonly [List in SeenList]?: ReadonlySet<string> };
  /** How much of each collection on the home page had been there at the last look. */
  counts?: Counts;
  /** What the player's account brings has been taken as known. Until then it would look like news. */
  hasArrived: boolean;
}

const useSeenStore = create<SeenState>()((set, get) => {
  for (const list of LISTS) {
    keepForPlayer({
      ...idsUnder(list),
      get: () => get().ids[list] ?? new Set(),
      set: (seen) => set({ ids: { ...get().ids, [list]: seen } }),
    });
  }
  keepForPlayer<Counts>({
    keys: [COUNTS],
    nothing: {},
    get: () => get().counts ?? {},
    set: (counts) => set({ counts }),
    fromTexts: (texts) => parse(texts[COUNTS], recordOf(isNumber), {}),
    toTexts: (counts) => ({ [COUNTS]: Object.keys(counts).length ? JSON.stringify(counts) : null }),
    replay: (stored, known, now) => joinValues(stored as Values, newFields(known, now)) as Counts,
  });
  return { ids: {}, hasArrived: false };
});

/** Also for what is seen away from its list, as in the celebration of a check-in. */
export function markSeen(list: SeenList, ids: Iterable<string>): void {
  const { ids: all } = useSeenStore.getState();
  const before = all[list] ?? new Set();
  const after = new Set([...before, ...ids]);
  if (after.size === before.size) return;
  useSeenStore.setState({ ids: { ...all, [list]: after } });
  saveAll().catch(warn);
}

/** Not before it is clear whose phone this is, and what they had won before. */
function useHasArrived(): boolean {
  const isLoading = useAuthStore((state) => state.isLoading);
  return useSeenStore((state) => state.hasArrived) && !isLoading;
}

/** Which items of a list carry the NEW mark. It goes when they are marked as seen, on all phones of the player. */
export function useSeen(list: SeenList) {
  const known = useSeenStore((state) => state.ids[list]);
  const seen = useHasArrived() ? known : undefined;
  return useMemo(
    () => ({
      isNew: (id: string) => seen !== undefined && !seen.has(id),
      markSeen: (ids: Iterable<string>) => markSeen(list, ids),
    }),
    [list, seen],
  );
}

function markCounts(counts: Counts): void {
  useSeenStore.setState({ counts: { ...useSeenStore.getState().counts, ...counts } });
  saveAll().catch(warn);
}

/** The same for the collections of the home page, which are new when there is more in them than at the last look. */
export function useSeenCounts() {
  const known = useSeenStore((state) => state.counts);
  const counts = useHasArrived() ? known : undefined;
  return {
    hasNew: (key: string, count: number) => counts !== undefined && count > (counts[key] ?? 0),
    markSeen: (key: string, count: number) => markCounts({ [key]: count }),
  };
}

const ARRIVED = 'player-arrived';

/** What an account brings to the phone after a sign-in is no news: its player has won all that before. */
async function arrive(): Promise<void> {
  const player = signedInPlayer();
  useSeenStore.setState({ hasArrived: false });
  if (player && (await readText(ARRIVED)) !== player && !(await takeAsKnown(player))) return;
  if (signedInPlayer() === player) useSeenStore.setState({ hasArrived: true });
}

async function takeAsKnown(player: string): Promise<boolean> {
  await useNTOVisitStore.getState().syncWithSupabase();
  await deliverPlayerData();
  const { visitedIds } = useNTOVisitStore.getState();
  const account = useAuthStore.getState().user?.visited_nto_ids ?? [];
  // Without a network it has not come yet. The next start tries again.
  if (signedInPlayer() !== player || !account.every((site) => visitedIds.has(site))) return false;
  const { COLLECTED, collectedCounts } = await import('./collected');
  for (const list of LISTS) markSeen(list, COLLECTED[list]());
  markCounts(collectedCounts());
  await writeText(ARRIVED, player);
  return true;
}

const warn = (error: unknown) => console.warn('Seen marks:', error);

followPlayer(() => arrive().catch(warn));
