import { createRandom, type Random } from '../draw/kit/random';
import { synthesizeSustainedNotes, type TimedNote } from './kit/windAndBow';
import { synthesizePluckedString } from './kit/strings';
import { addRoomEcho } from './kit/room';
import { synthesizeBell, createNoiseBurst } from './kit/percussion';
import { mixSound, getNoteFrequency, createSilence, type AudioSamples } from './kit/samples';
import { getMidiKeyNumber, type MusicalMode } from './musicTheory';
import { synthesizeBagpipeDrone } from './playTunes';

interface AmbientLoop {
  mode: MusicalMode;
  tonic: number;
  /** Steps of the mode, plucked slowly one after the other. */
  pluckedSteps: readonly number[];
  /** Adds further sounds to the recording, such as bells or wind. */
  addSounds(output: AudioSamples, random: Random, seconds: number): void;
}

const LOOP_SECONDS = 28;

const slowMelody = (
  voice: 'kaval' | 'gadulka',
  keys: readonly number[],
  gain: number,
): AmbientLoop['addSounds'] => {
  const tones = keys.map((key, i): TimedNote => ({
    at: 5 + i * 1.4,
    lasts: i === keys.length - 1 ? 2.6 : 1.35,
    key,
    force: 0.6,
  }));
  return (output) => mixSound(output, synthesizeSustainedNotes(voice, tones, LOOP_SECONDS - 2), 0, gain);
};

/** Quiet looped music for the screens of the unique rewards. */
const ambientLoops: Readonly<Record<string, AmbientLoop>> = {
  'pazitelyat-na-bulgaria': {
    mode: 'dorian',
    tonic: 57,
    pluckedSteps: [0, 4, 7, 4, 2, 4, 5, 4, 0, 3, 7, 3, 1, 4, 2, 0],
    addSounds: slowMelody('gadulka', [69, 72, 71, 69, 67, 69], 0.3),
  },
  'zlatoto-na-trakite': {
    mode: 'rhodope',
    tonic: 59,
    pluckedSteps: [0, 2, 5, 3, 1, 4, 2, 5, 0, 3, 6, 4, 2, 3, 1, 0],
    addSounds(output, random, seconds) {
      for (let at = 1; at < seconds - 2; at += 1.75)
        mixSound(
          output,
          synthesizeBell('coin', random, getNoteFrequency(95 + ((at * 4) % 9)), 0.8),
          at,
          0.05,
        );
      slowMelody('kaval', [76, 78, 81, 78, 76, 73], 0.18)(output, random, seconds);
    },
  },
  'tarnovska-korona': {
    mode: 'mixolydian',
    tonic: 55,
    pluckedSteps: [0, 4, 7, 9, 7, 4, 5, 3, 0, 4, 8, 7, 4, 2, 1, 0],
    addSounds(output, random) {
      [0, 7, 14, 21].forEach((at, i) =>
        mixSound(
          output,
          synthesizeBell('church', random, getNoteFrequency(55 + [0, 7, 4, 7][i]!), 6),
          at,
          0.3,
        ),
      );
    },
  },
  'salzata-na-rila': {
    mode: 'minor',
    tonic: 62,
    pluckedSteps: [7, 4, 2, 0, 4, 2, 1, -1, 5, 4, 2, 0, 3, 2, 1, 0],
    addSounds(output, random, seconds) {
      // falling drops of water
      for (let at = 0.8; at < seconds - 1; at += 1.1 + random() * 0.9)
        mixSound(
          output,
          synthesizeBell(
            'hand',
            random,
            getNoteFrequency(86 + [0, 3, 7, 10, 12][Math.floor(random() * 5)]!),
            1.1,
          ),
          at,
          0.12,
        );
      for (let at = 0; at < seconds; at += 4)
        mixSound(output, createNoiseBurst(random, 5, 700, 0.4), at, 0.05);
    },
  },
};

export const isAmbientLoop = (name: string) => name in ambientLoops;

/** A loop of `seconds`. The sound is longer, because the last notes still ring after the end of the loop. */
export function composeAmbientLoop(name: string): { sound: AudioSamples; seconds: number } {
  const { mode, tonic, pluckedSteps, addSounds } = ambientLoops[name]!;
  const random = createRandom(name.length);
  const output = createSilence(LOOP_SECONDS + 5);
  const interval = LOOP_SECONDS / pluckedSteps.length;
  pluckedSteps.forEach((step, i) => {
    const at = i * interval + random() * 0.03;
    mixSound(
      output,
      synthesizePluckedString('lyre', random, getNoteFrequency(getMidiKeyNumber(mode, tonic, step)), 4, 0.6),
      at,
      0.5,
    );
    if (i % 4 === 0)
      mixSound(
        output,
        synthesizePluckedString('bass', random, getNoteFrequency(tonic - 12), 4, 0.6),
        at,
        0.5,
      );
  });
  mixSound(output, synthesizeBagpipeDrone(tonic - 12, LOOP_SECONDS / 2 + 5), 0, 0.07);
  mixSound(output, synthesizeBagpipeDrone(tonic - 12, LOOP_SECONDS / 2 + 5), LOOP_SECONDS / 2, 0.07);
  addSounds(output, random, LOOP_SECONDS);
  return { sound: addRoomEcho(output, 'cave', 0.8), seconds: LOOP_SECONDS };
}
