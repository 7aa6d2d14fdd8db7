import type { StoredKey } from '@/data/playerKeys';
import { changeTexts, readTexts, type Texts, writeTexts } from '@/services/storage';
import { oneAfterAnother } from '@/services/tasks';

/** A list as its key holds it: an empty one has no key. */
export const listText = (values: Iterable<unknown>): string | null => {
  const list = [...values];
  return list.length ? JSON.stringify(list) : null;
};

/** What a store keeps on the phone, as a plain value. */
export interface Part<T> {
  get(): T;
  set(value: T): void;
  keys: readonly StoredKey[];
  /** Missing and broken texts count as their defaults. */
  fromTexts(texts: Texts): T;
  toTexts(value: T): Texts;
  /** Makes the changes that led from `known` to `now` on what is stored. */
  replay(stored: T, known: T, now: T): T;
}

export interface Kept<T> {
  /** Takes over what the phone holds. Changes that it does not hold yet stay. */
  load(): Promise<void>;
  /** Begins anew, in the store and on the phone. */
  replace(value: T): Promise<void>;
}

interface Held {
  keys: readonly StoredKey[];
  read(): Promise<void>;
  ready(): Promise<void>;
  pending(): { texts: Texts; written: () => void };
  /** Whether somebody else has written these keys. */
  isOld(texts: Texts): boolean;
}

const parts: Held[] = [];
const inOrder = oneAfterAnother();

/**
 * Keeps a part of the player's progress on the phone. Three things must not lose any of it: an action that comes
 * before the phone has been read, a phone that cannot be read or written for a while, and an app that is killed
 * between two writes. So changes are kept as changes until they are written, and `saveAll` writes those of every
 * store in one go: a task and its XP are both there, or neither is.
 */
export function keepOnPhone<T>(part: Part<T>): Kept<T> {
  /** What the phone holds, as far as we know. */
  let known = part.fromTexts({});
  let isRead = false;
  /** Counts the new beginnings. What was read or written before one says nothing about what came after. */
  let beginning = 0;

  async function read(): Promise<void> {
    const readIn = beginning;
    const stored = part.fromTexts(await readTexts(part.keys));
    if (readIn !== beginning) return read();
    part.set(part.replay(stored, known, part.get()));
    known = stored;
    isRead = true;
  }

  parts.push({
    keys: part.keys,
    read,
    ready: async () => {
      if (!isRead) await inOrder(async () => (isRead ? undefined : read()));
    },
    pending: () => {
      const now = part.get();
      // Most saves concern one or two stores.
      if (now === known) return { texts: {}, written: () => undefined };
      const writtenIn = beginning;
      const before = part.toTexts(known);
      const after = part.toTexts(now);
      const changed = part.keys.filter((key) => after[key] !== before[key]);
      return {
        texts: Object.fromEntries(changed.map((key) => [key, after[key]])),
        written: () => {
          if (writtenIn === beginning) known = now;
        },
      };
    },
    isOld: (texts) => {
      const ours = part.toTexts(known);
      return part.keys.some((key) => (texts[key] ?? null) !== (ours[key] ?? null));
    },
  });

  return {
    load: () => inOrder(read),
    replace: (value) => {
      beginning += 1;
      known = value;
      part.set(value);
      return writeTexts(part.toTexts(value));
    },
  };
}

/** Changes what the phone holds past the stores, which then take it over. What they have not written yet stays. */
export function changeStored<K extends StoredKey>(
  keys: readonly K[],
  change: (texts: Readonly<Record<K, string | null>>) => Texts,
): Promise<void> {
  return inOrder(async () => {
    let changed: Texts = {};
    await changeTexts(keys, (texts) => (changed = change(texts)));
    for (const part of parts) if (part.keys.some((key) => key in changed)) await part.read();
  });
}

/** Resolves when every part has been read once. Wait for it before deciding by what the player has or has not. */
export async function allRead(): Promise<void> {
  for (const part of parts) await part.ready();
}

let afterSaving: (texts: Texts) => void = () => undefined;

/** For the one who sends what has been written on to the account. */
export function onSaved(listener: (texts: Texts) => void): void {
  afterSaving = listener;
}

/** Two tabs of a browser: read what the other one saved, then write. */
async function takeOver(): Promise<void> {
  const changed = parts.filter((part) => Object.keys(part.pending().texts).length);
  const texts = await readTexts(changed.flatMap((part) => part.keys));
  for (const part of changed) if (part.isOld(texts)) await part.read();
}

/** Writes what has changed. Rejects when the phone cannot; the next call then tries it again. */
export async function saveAll(): Promise<void> {
  await allRead();
  await inOrder(async () => {
    await takeOver();
    const pending = parts.map((part) => part.pending());
    const texts = Object.assign({}, ...pending.map((part) => part.texts)) as Texts;
    await writeTexts(texts);
    for (const part of pending) part.written();
    afterSaving(texts);
  });
}

export type { Texts };
