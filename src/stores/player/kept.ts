import { readTexts, remove, writeTexts } from '@/services/storage';
import { oneAfterAnother } from '@/services/tasks';

/** Stored texts by key. Null: the key is not there. */
export type Texts = Readonly<Record<string, string | null>>;

/** A list as its key holds it: an empty one has no key. */
export const listText = (values: Iterable<unknown>): string | null => {
  const list = [...values];
  return list.length ? JSON.stringify(list) : null;
};

/** What a store keeps on the phone, as a plain value. */
interface Part<T> {
  get(): T;
  set(value: T): void;
  keys: readonly string[];
  /** Missing and broken texts count as their defaults. */
  fromTexts(texts: Partial<Texts>): T;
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
  ready(): Promise<void>;
  pending(): { texts: Texts; written: () => void };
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
    ready: async () => {
      if (!isRead) await inOrder(async () => (isRead ? undefined : read()));
    },
    pending: () => {
      const now = part.get();
      const writtenIn = beginning;
      const before = part.toTexts(known);
      const changed = Object.entries(part.toTexts(now)).filter(([key, text]) => text !== before[key]);
      return {
        texts: Object.fromEntries(changed),
        written: () => {
          if (writtenIn === beginning) known = now;
        },
      };
    },
  });

  return {
    load: () => inOrder(read),
    replace: (value) => {
      beginning += 1;
      known = value;
      part.set(value);
      return write(part.toTexts(value));
    },
  };
}

async function write(texts: Texts): Promise<void> {
  const there = Object.entries(texts).filter((entry): entry is [string, string] => entry[1] !== null);
  const gone = Object.keys(texts).filter((key) => texts[key] === null);
  await Promise.all([
    there.length ? writeTexts(Object.fromEntries(there)) : undefined,
    gone.length ? remove(gone) : undefined,
  ]);
}

/** Resolves when every part has been read once. Wait for it before deciding by what the player has or has not. */
export async function allRead(): Promise<void> {
  for (const part of parts) await part.ready();
}

/** Writes what has changed. Rejects when the phone cannot; the next call then tries it again. */
export async function saveAll(): Promise<void> {
  await allRead();
  await inOrder(async () => {
    const pending = parts.map((part) => part.pending());
    await write(Object.assign({}, ...pending.map((part) => part.texts)) as Texts);
    for (const part of pending) part.written();
  });
}
