import { MULTI_PLAYER_KEYS } from '@/data/storageKeys';
import { hasShape, isRecord, isString, parseJson, type StoredTextByKey } from '@/services/storage';

import { changeStoredKeys } from './persistedState';

/** An entry of a stored list that several players share. */
export interface PlayerEntry {
  player: string;
}

const isPlayerEntry = hasShape<PlayerEntry>({ player: isString });
const isAnything = (value: unknown): value is unknown => value !== undefined;

/** Removes a player from the keys that hold data of several players. The data of the others stays. */
export const removePlayerFromSharedData = (player: string | undefined): Promise<void> =>
  changeStoredKeys(
    MULTI_PLAYER_KEYS,
    (texts) =>
      Object.fromEntries(
        MULTI_PLAYER_KEYS.map((key) => [key, removePlayer(player, texts[key])]),
      ) as StoredTextByKey,
  );

/** The stored text is a list of `PlayerEntry`, or an object with players as keys. */
function removePlayer(player: string | undefined, text: string | null | undefined): string | null {
  const all = parseJson(text, isAnything, null);
  const others = Array.isArray(all)
    ? all.filter((item) => isPlayerEntry(item) && item.player !== player)
    : Object.fromEntries(Object.entries(isRecord(all) ? all : {}).filter(([owner]) => owner !== player));
  return Object.keys(others).length ? JSON.stringify(others) : null;
}
