import { seeded, type Random } from '../draw/kit/random';
import { blown, type Tone } from './kit/blown';
import { pluck } from './kit/plucked';
import { inRoom } from './kit/room';
import { bell, puff } from './kit/struck';
import { lay, pitch, silence, type Sound } from './kit/tape';
import { keyOf, type ModeName } from './music';
import { drone } from './players';

interface Scene {
  mode: ModeName;
  tonic: number;
  /** Steps of the mode, plucked slowly one after the other. */
  hand: readonly number[];
  /** Adds further sounds to the recording, such as bells or wind. */
  around(tape: Sound, random: Random, seconds: number): void;
}

const LOOP = 28;

const breathing = (voice: 'kaval' | 'gadulka', keys: readonly number[], gain: number): Scene['around'] => {
  const tones = keys.map((key, i): Tone => ({
    at: 5 + i * 1.4,
    lasts: i === keys.length - 1 ? 2.6 : 1.35,
    key,
    force: 0.6,
  }));
  return (tape) => lay(tape, blown(voice, tones, LOOP - 2), 0, gain);
};

/** Quiet looped music for the screens of the unique rewards. */
const scenes: Readonly<Record<string, Scene>> = {
  'pazitelyat-na-bulgaria': {
    mode: 'dorian',
    tonic: 57,
    hand: [0, 4, 7, 4, 2, 4, 5, 4, 0, 3, 7, 3, 1, 4, 2, 0],
    around: breathing('gadulka', [69, 72, 71, 69, 67, 69], 0.3),
  },
  'zlatoto-na-trakite': {
    mode: 'rhodope',
    tonic: 59,
    hand: [0, 2, 5, 3, 1, 4, 2, 5, 0, 3, 6, 4, 2, 3, 1, 0],
    around(tape, random, seconds) {
      for (let at = 1; at < seconds - 2; at += 1.75)
        lay(tape, bell('coin', random, pitch(95 + ((at * 4) % 9)), 0.8), at, 0.05);
      breathing('kaval', [76, 78, 81, 78, 76, 73], 0.18)(tape, random, seconds);
    },
  },
  'tarnovska-korona': {
    mode: 'mixolydian',
    tonic: 55,
    hand: [0, 4, 7, 9, 7, 4, 5, 3, 0, 4, 8, 7, 4, 2, 1, 0],
    around(tape, random) {
      [0, 7, 14, 21].forEach((at, i) =>
        lay(tape, bell('church', random, pitch(55 + [0, 7, 4, 7][i]!), 6), at, 0.3),
      );
    },
  },
  'salzata-na-rila': {
    mode: 'minor',
    tonic: 62,
    hand: [7, 4, 2, 0, 4, 2, 1, -1, 5, 4, 2, 0, 3, 2, 1, 0],
    around(tape, random, seconds) {
      // falling drops of water
      for (let at = 0.8; at < seconds - 1; at += 1.1 + random() * 0.9)
        lay(
          tape,
          bell('hand', random, pitch(86 + [0, 3, 7, 10, 12][Math.floor(random() * 5)]!), 1.1),
          at,
          0.12,
        );
      for (let at = 0; at < seconds; at += 4) lay(tape, puff(random, 5, 700, 0.4), at, 0.05);
    },
  },
};

export const isAmbience = (name: string) => name in scenes;

/** A loop of `seconds`. The sound is longer, because the last notes still ring after the end of the loop. */
export function ambience(name: string): { sound: Sound; seconds: number } {
  const { mode, tonic, hand, around } = scenes[name]!;
  const random = seeded(name.length);
  const tape = silence(LOOP + 5);
  const apart = LOOP / hand.length;
  hand.forEach((step, i) => {
    const at = i * apart + random() * 0.03;
    lay(tape, pluck('lyre', random, pitch(keyOf(mode, tonic, step)), 4, 0.6), at, 0.5);
    if (i % 4 === 0) lay(tape, pluck('bass', random, pitch(tonic - 12), 4, 0.6), at, 0.5);
  });
  lay(tape, drone(tonic - 12, LOOP / 2 + 5), 0, 0.07);
  lay(tape, drone(tonic - 12, LOOP / 2 + 5), LOOP / 2, 0.07);
  around(tape, random, LOOP);
  return { sound: inRoom(tape, 'cave', 0.8), seconds: LOOP };
}
