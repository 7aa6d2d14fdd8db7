export type Random = () => number;

/** Creates a generator of numbers from 0 to 1. The same seed gives the same picture on every machine. */
export function createRandom(seed: number): Random {
  let state = Math.imul(seed + 1, 2654435761) >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Hashes a text to a seed. */
export function hashToSeed(text: string): number {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 16777619);
  return (hash >>> 0) % 1_000_003;
}

export const randomBetween = (random: Random, low: number, high: number) => low + random() * (high - low);

/** A random number between -spread/2 and +spread/2. */
export const randomOffset = (random: Random, spread: number) => (random() - 0.5) * spread;

export const lerp = (from: number, to: number, share: number) => from + (to - from) * share;

export const createArray = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: Math.max(0, Math.round(count)) }, (_, i) => make(i));

export const pickRandom = <T>(random: Random, list: readonly T[]): T =>
  list[Math.floor(random() * list.length)]!;
