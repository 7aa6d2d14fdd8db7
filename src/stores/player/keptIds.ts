import type { StoredKey } from '@/data/playerKeys';
import { replayList } from '@/rules/progress';
import { isText, listOf, parse } from '@/services/storage';

import { keepOnPhone, type Kept, listText } from './kept';

interface Ids {
  key: StoredKey;
  get(): ReadonlySet<string>;
  set(ids: ReadonlySet<string>): void;
}

/** Keeps a set of ids as one JSON list, in the order in which they came. */
export const keepIds = ({ key, get, set }: Ids): Kept<ReadonlySet<string>> =>
  keepOnPhone({
    keys: [key],
    get,
    set,
    fromTexts: (texts) => new Set(parse(texts[key], listOf(isText), [])),
    toTexts: (ids) => ({ [key]: listText(ids) }),
    replay: (stored, known, now) => new Set(replayList(stored, known, now)),
  });
