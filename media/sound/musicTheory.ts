import { pickRandom, createRandom, type Random } from '../draw/kit/random';

/** The notes of each musical mode, as half tones above the first one. */
const musicalModes = {
  /** A scale of five notes without half tones, as sung in the Rhodopes. */
  rhodope: [0, 2, 5, 7, 10],
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  /** Begins with a half tone, as in harvest songs of Thrace. */
  phrygian: [0, 1, 3, 5, 7, 8, 10],
  /** Has one wide step of three half tones, as in oriental music. */
  hijaz: [0, 1, 4, 5, 7, 8, 10],
  major: [0, 2, 4, 5, 7, 9, 11],
  mixolydian: [0, 2, 4, 5, 7, 9, 10],
} as const;

export type MusicalMode = keyof typeof musicalModes;

/** The key number (as in MIDI) of a step of a mode. Steps below 0 and above the octave continue in other octaves. */
export function getMidiKeyNumber(mode: MusicalMode, tonic: number, step: number): number {
  const steps = musicalModes[mode];
  const octave = Math.floor(step / steps.length);
  return tonic + octave * 12 + steps[step - octave * steps.length]!;
}

/** Rhythms of Bulgarian dances, as groups of two or three short beats. */
export const danceRhythms = {
  pravo: [2, 2, 2, 2],
  paydushko: [2, 3],
  rachenitsa: [2, 2, 3],
  chetvorno: [3, 2, 2],
  daychovo: [2, 2, 2, 3],
  grancharsko: [2, 3, 2, 2],
  krivo: [2, 2, 3, 2, 2],
} as const;

export type DanceRhythm = keyof typeof danceRhythms;

export const countBeatsPerBar = (measure: DanceRhythm) =>
  danceRhythms[measure].reduce<number>((sum, beats) => sum + beats, 0);

/** A written note: its start and length in short beats, and its step of the mode. */
export interface WrittenNote {
  beat: number;
  beats: number;
  step: number;
  /** On the first beat of a group. */
  strong: boolean;
}

/** Ways to divide a group of two or three beats into notes, from slow to fast. */
const noteDivisions: Record<number, readonly (readonly number[])[]> = {
  2: [[2], [1, 1]],
  3: [[3], [2, 1], [1, 1, 1]],
};

/** The number of bars that a row of notes needs if no group of beats holds more than two of them. */
export const countBarsForNotes = (notes: number, measure: DanceRhythm) =>
  Math.ceil(notes / (2 * danceRhythms[measure].length));

/**
 * Sets a row of steps to a rhythm. The first groups take two notes if there are more notes than groups. The last note
 * is held for `held` more groups.
 */
export function fitNotesToRhythm(
  steps: readonly number[],
  measure: DanceRhythm,
  bars = countBarsForNotes(steps.length, measure),
  held = 0,
): WrittenNote[] {
  const allGroups = Array.from({ length: bars }, () => danceRhythms[measure]).flat();
  const groups = allGroups.slice(0, allGroups.length - held);
  const written: WrittenNote[] = [];
  let beat = 0;
  let used = 0;
  groups.forEach((length, i) => {
    const groupsLeft = groups.length - i - 1;
    const notesLeft = steps.length - used;
    const count = Math.max(
      1,
      Math.min(length, notesLeft - groupsLeft, Math.ceil(notesLeft / (groupsLeft + 1))),
    );
    const filling = noteDivisions[length]![Math.min(count, noteDivisions[length]!.length) - 1]!;
    filling.forEach((beats, k) => {
      const step = steps[used];
      if (step === undefined) return;
      used++;
      written.push({ beat, beats, step, strong: k === 0 });
      beat += beats;
    });
  });
  for (const beats of allGroups.slice(groups.length)) written.at(-1)!.beats += beats;
  return written;
}

/** A random row of steps from `from` to `to`. It mostly moves to neighbouring steps and stays within the range. */
function createRandomSteps(
  random: Random,
  count: number,
  from: number,
  to: number,
  [low, high]: readonly [number, number],
): number[] {
  const steps = [from];
  while (steps.length < count - 1) {
    const notesLeft = count - steps.length;
    const current = steps.at(-1)!;
    const distance = to - current;
    // with few notes left the tune must move towards its end
    const mustApproachEnd = Math.abs(distance) >= notesLeft;
    let move = mustApproachEnd ? Math.sign(distance) : pickRandom(random, [-1, -1, 1, 1, 1, -1, 2, -2, 0]);
    if (current + move < low || current + move > high) move = -move;
    if (move === 0 && steps.at(-2) === current) move = distance >= 0 ? 1 : -1;
    steps.push(current + move);
  }
  steps.push(to);
  return steps;
}

/** Endings of tunes. All lead to step 0. */
const endings = [
  [1, 0],
  [-1, 0],
  [2, 0],
  [1, 2, 0],
  [2, 1, 0],
  [0, 0],
  [4, 0],
] as const;

/**
 * Returns a function that writes tunes ending on step 0. No tune is repeated, and none only runs up or down the scale.
 */
export function createTuneGenerator(): (seed: number, notes: number) => number[] {
  const usedTunes = new Set<string>();
  return (seed, notes) => {
    for (let attempt = 0; ; attempt++) {
      const random = createRandom(seed * 97 + attempt);
      const end = pickRandom(random, endings);
      const from = [0, 4, 2, 5, 7][(seed + attempt) % 5]!;
      const steps = [
        ...createRandomSteps(random, notes - end.length, from, pickRandom(random, [2, 3, 4, 5]), [-1, 7]),
        ...end,
      ];
      const turns = steps.filter((step, i) => (step - steps[i - 1]!) * (steps[i + 1]! - step) < 0).length;
      if (turns < 2 || usedTunes.has(steps.join())) continue;
      usedTunes.add(steps.join());
      return steps;
    }
  };
}
