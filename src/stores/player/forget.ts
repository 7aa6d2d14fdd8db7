import { SHARED_KEYS } from '@/data/playerKeys';
import { isRecord, parse, type Texts } from '@/services/storage';

import { changeStored } from './kept';

const isAnything = (value: unknown): value is unknown => value !== undefined;

/** Photos and gifts that the other players of this phone have on the way stay. */
export const forget = (player: string | undefined): Promise<void> =>
  changeStored(
    SHARED_KEYS,
    (texts) => Object.fromEntries(SHARED_KEYS.map((key) => [key, without(player, texts[key])])) as Texts,
  );

/** A list whose entries name their player, or a record by player. */
function without(player: string | undefined, text: string | null | undefined): string | null {
  const all = parse(text, isAnything, null);
  const others = Array.isArray(all)
    ? all.filter((one) => isRecord(one) && one.player !== player)
    : Object.fromEntries(Object.entries(isRecord(all) ? all : {}).filter(([owner]) => owner !== player));
  return Object.keys(others).length ? JSON.stringify(others) : null;
}
