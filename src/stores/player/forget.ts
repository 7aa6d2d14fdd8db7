import { SHARED_KEYS } from '@/data/playerKeys';
import { isRecord, parse, type Texts } from '@/services/storage';

import { changeStored } from './kept';

const isAnything = (value: unknown): value is unknown => value !== undefined;

/** Removes a player from the keys that hold data of several players. The data of the others stays. */
export const forget = (player: string | undefined): Promise<void> =>
  changeStored(
    SHARED_KEYS,
    (texts) => Object.fromEntries(SHARED_KEYS.map((key) => [key, removePlayer(player, texts[key])])) as Texts,
  );

/** The stored text is a list whose entries name their player, or an object with players as keys. */
function removePlayer(player: string | undefined, text: string | null | undefined): string | null {
  const all = parse(text, isAnything, null);
  const others = Array.isArray(all)
    ? all.filter((item) => isRecord(item) && item.player !== player)
    : Object.fromEntries(Object.entries(isRecord(all) ? all : {}).filter(([owner]) => owner !== player));
  return Object.keys(others).length ? JSON.stringify(others) : null;
}
