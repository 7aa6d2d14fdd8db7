import type { StorageKey } from '@/data/storageKeys';
import { changeTexts, readTexts, type StoredTextByKey, writeTexts } from '@/services/storage';
import { createTaskQueue } from '@/services/tasks';

/** A list as JSON. An empty list removes its key. */
export const stringifyList = (values: Iterable<unknown>): string | null => {
  const list = [...values];
  return list.length ? JSON.stringify(list) : null;
};

/** How a part of a store is saved on the phone. */
export interface PersistedPart<T> {
  get(): T;
  set(value: T): void;
  keys: readonly StorageKey[];
  /** Missing and invalid texts give default values. */
  fromTexts(texts: StoredTextByKey): T;
  toTexts(value: T): StoredTextByKey;
  /** Applies the changes between `saved` and `current` to what another tab or an earlier run has stored. */
  replay(stored: T, saved: T, current: T): T;
}

export interface PersistedState<T> {
  /** Reads the phone. Changes that have not been saved yet are kept. */
  load(): Promise<void>;
  /** Replaces the value in the store and on the phone. */
  replace(value: T): Promise<void>;
}

interface RegisteredPart {
  keys: readonly StorageKey[];
  read(): Promise<void>;
  ready(): Promise<void>;
  pending(): { texts: StoredTextByKey; written: () => void };
  /** Whether another browser tab has changed these keys. */
  isOutdated(texts: StoredTextByKey): boolean;
}

const parts: RegisteredPart[] = [];
const enqueue = createTaskQueue();

/**
 * Saves a part of a store on the phone. Nothing may be lost by an action before the phone has been read, by errors when
 * reading or writing, or by an app that is killed between two writes. So changes are remembered until they are written,
 * and `saveAllChanges` writes the changes of all stores together: a task and its XP are either both saved or both not.
 */
export function persistOnPhone<T>(part: PersistedPart<T>): PersistedState<T> {
  /** The value that is on the phone, as far as this tab knows. */
  let saved = part.fromTexts({});
  let isRead = false;
  /** Counts the calls of `replace`. What was read or written before one of them is outdated after it. */
  let version = 0;

  async function read(): Promise<void> {
    const versionBefore = version;
    const stored = part.fromTexts(await readTexts(part.keys));
    if (version !== versionBefore) return read();
    part.set(part.replay(stored, saved, part.get()));
    saved = stored;
    isRead = true;
  }

  parts.push({
    keys: part.keys,
    read,
    ready: async () => {
      if (!isRead) await enqueue(async () => (isRead ? undefined : read()));
    },
    pending: () => {
      const current = part.get();
      // Faster for most stores, because a save usually concerns only one or two of them.
      if (current === saved) return { texts: {}, written: () => undefined };
      const versionBefore = version;
      const before = part.toTexts(saved);
      const after = part.toTexts(current);
      const changed = part.keys.filter((key) => after[key] !== before[key]);
      return {
        texts: Object.fromEntries(changed.map((key) => [key, after[key]])),
        written: () => {
          if (version === versionBefore) saved = current;
        },
      };
    },
    isOutdated: (texts) => {
      const expected = part.toTexts(saved);
      return part.keys.some((key) => (texts[key] ?? null) !== (expected[key] ?? null));
    },
  });

  return {
    load: () => enqueue(read),
    replace: (value) => {
      version += 1;
      saved = value;
      part.set(value);
      return writeTexts(part.toTexts(value));
    },
  };
}

/** Changes keys on the phone directly. The stores then read them again and keep their own unsaved changes. */
export function changeStoredKeys<K extends StorageKey>(
  keys: readonly K[],
  change: (texts: Readonly<Record<K, string | null>>) => StoredTextByKey,
): Promise<void> {
  return enqueue(async () => {
    let changed: StoredTextByKey = {};
    await changeTexts(keys, (texts) => (changed = change(texts)));
    for (const part of parts) if (part.keys.some((key) => key in changed)) await part.read();
  });
}

/** Resolves when everything has been read once. Await it before a decision that depends on the player's progress. */
export async function waitUntilLoaded(): Promise<void> {
  for (const part of parts) await part.ready();
}

let afterSaving: (texts: StoredTextByKey) => void = () => undefined;

/** Called with the changed keys after each save. There is only one listener. */
export function setSaveListener(listener: (texts: StoredTextByKey) => void): void {
  afterSaving = listener;
}

/** Takes over what another browser tab has saved, so that the next save does not overwrite it. */
async function readOtherTabs(): Promise<void> {
  const changed = parts.filter((part) => Object.keys(part.pending().texts).length);
  const texts = await readTexts(changed.flatMap((part) => part.keys));
  for (const part of changed) if (part.isOutdated(texts)) await part.read();
}

/** Writes all changes. If that fails, it rejects, and the next call tries again. */
export async function saveAllChanges(): Promise<void> {
  await waitUntilLoaded();
  await enqueue(async () => {
    await readOtherTabs();
    const pending = parts.map((part) => part.pending());
    const texts = Object.assign({}, ...pending.map((part) => part.texts)) as StoredTextByKey;
    await writeTexts(texts);
    for (const part of pending) part.written();
    afterSaving(texts);
  });
}

export type { StoredTextByKey };
