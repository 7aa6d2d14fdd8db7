import { type StorageKey, SYNCED_KEYS } from '@/data/storageKeys';
import { applyListChanges } from '@/rules/progress';
import { isString, isListOf, parseJson, type StoredTextByKey } from '@/services/storage';
import { createTaskQueue } from '@/services/tasks';
import { getSignedInPlayerId } from '@/stores/useAuthStore';

import { addMergeListener } from './mergeListeners';
import { runOnPlayerChange } from './runOnPlayerChange';
import {
  waitUntilLoaded,
  persistOnPhone,
  stringifyList,
  setSaveListener,
  type PersistedPart,
  saveAllChanges,
} from './persistedState';
import { mergeSyncedState } from './syncedState';
import { addBeforeSignOutListener, addPlayerResetListener } from './playerData';

/** How a value is synchronised with the account, for data that has its own columns or procedures there. */
export interface AccountSyncOptions<Answer> {
  /** Loads what the account has. */
  load(player: string): Promise<Answer>;
  /** Merges that into the store. */
  merge(answer: Answer, player: string): void;
  /** Sends the account what it does not have yet. */
  send(answer: Answer, player: string): Promise<void>;
}

interface PlayerPart<T, Answer> extends PersistedPart<T> {
  nothing: T;
  account?: AccountSyncOptions<Answer>;
}

export interface PlayerStorage {
  /** Reads the phone, then synchronises with the account. Called automatically at the start and for each new player. */
  load(): Promise<void>;
  /** Saves the changes of all stores. Never rejects: what cannot be written now is written later. */
  save(): Promise<void>;
  /** Gives phone and account the same data. Never rejects. */
  sync(): Promise<void>;
  reset(): Promise<void>;
}

/**
 * Saves something that belongs to a player. It is loaded from the phone, synchronised with the account, and removed when
 * another player uses the phone. For example, a store for the songs that a player has won:
 *
 *   export const useSongStore = create<SongState>()((set, get) => {
 *     const phone = persistForPlayer({
 *       ...getIdSetOptions('unlocked-songs'),
 *       get: () => get().songIds,
 *       set: (songIds) => set({ songIds, isLoaded: true }),
 *     });
 *     return {
 *       songIds: new Set(),
 *       isLoaded: false,
 *       unlock: async (id) => {
 *         set({ songIds: new Set([...get().songIds, id]) });
 *         await phone.save();
 *       },
 *     };
 *   });
 *
 * `data/storageKeys.ts` must contain the key. It says when the key is removed, and whether it is synchronised with the
 * player's other phones.
 */
export function persistForPlayer<T, Answer = never>(owned: PlayerPart<T, Answer>): PlayerStorage {
  const { nothing, account, ...part } = owned;
  const warn = (error: unknown) => console.warn(`Not kept: ${part.keys[0]}`, error);
  const phone = persistOnPhone(part);
  const enqueue = createTaskQueue();

  async function syncWith(storage: AccountSyncOptions<Answer>): Promise<void> {
    const player = getSignedInPlayerId();
    if (!player) return;
    await waitUntilLoaded();
    const answer = await storage.load(player);
    // Another player may have signed in while the request was running.
    if (getSignedInPlayerId() !== player) return;
    storage.merge(answer, player);
    await saveAllChanges();
    if (getSignedInPlayerId() === player) await storage.send(answer, player);
  }

  const sync = async () => {
    if (account) await enqueue(() => syncWith(account)).catch(warn);
  };
  const load = async () => {
    await phone.load().catch((error: unknown) => {
      warn(error);
      part.set(part.get());
    });
    void sync();
  };
  const reset = () => phone.replace(nothing).catch(warn);

  addPlayerResetListener(() => void reset());
  if (account) addBeforeSignOutListener(sync);
  runOnPlayerChange(load);
  return { load, save: () => saveAllChanges().catch(warn), sync, reset };
}

/** For a set of ids, saved as a JSON list in the order in which they were added. */
export const getIdSetOptions = (key: StorageKey) => ({
  keys: [key],
  nothing: new Set<string>() as ReadonlySet<string>,
  fromTexts: (texts: StoredTextByKey): ReadonlySet<string> =>
    new Set(parseJson(texts[key], isListOf(isString), [])),
  toTexts: (ids: ReadonlySet<string>): StoredTextByKey => ({ [key]: stringifyList(ids) }),
  replay: (stored: ReadonlySet<string>, saved: ReadonlySet<string>, current: ReadonlySet<string>) =>
    new Set(applyListChanges(stored, saved, current)),
});

// Everything without columns of its own in the account is sent together, as the synced state.
const syncState = async (options?: { reload: true }) =>
  void (await mergeSyncedState(getSignedInPlayerId, options));
runOnPlayerChange(syncState);
addBeforeSignOutListener(syncState);
// A merge happens when the network is back. Another phone may have changed the synced state since.
addMergeListener(() => syncState({ reload: true }));
setSaveListener((texts) => {
  if (SYNCED_KEYS.some((key) => key in texts)) void syncState();
});
