import { randomOffset, randomBetween, type Random } from '../../draw/kit/random';
import { applyAudioFilter, createAudioFilter } from './filters';
import { fadeSound, mixSound, SAMPLE_RATE, createSilence, type AudioSamples } from './samples';

/** One vibration of a struck object: its frequency, its loudness, and the seconds until it is 60 dB quieter. */
type Vibration = readonly [frequency: number, loudness: number, ringing: number];

/** The sound of a struck object, as a sum of vibrations that fade at different speeds. */
function createVibrations(vibrations: readonly Vibration[], seconds: number): AudioSamples {
  const sound = createSilence(seconds);
  for (const [frequency, loudness, time] of vibrations) {
    if (frequency > SAMPLE_RATE * 0.46) continue;
    const decay = 10 ** (-3 / (time * SAMPLE_RATE));
    const recursion = 2 * decay * Math.cos((2 * Math.PI * frequency) / SAMPLE_RATE);
    const decaySquared = decay * decay;
    // after this time the vibration is 80 dB quieter and cannot be heard
    const end = Math.min(sound.length, Math.round(time * SAMPLE_RATE * 1.34));
    let before = 0;
    let now = loudness * Math.sin((2 * Math.PI * frequency) / SAMPLE_RATE);
    for (let i = 1; i < end; i++) {
      sound[i]! += now;
      const next = recursion * now - decaySquared * before;
      before = now;
      now = next;
    }
  }
  return sound;
}

/** A short burst of noise around a frequency. */
export function createNoiseBurst(
  random: Random,
  seconds: number,
  frequency: number,
  q: number,
): AudioSamples {
  const sound = createSilence(seconds);
  for (let i = 0; i < sound.length; i++)
    sound[i] = randomOffset(random, 2) * Math.exp((-5 * i) / sound.length) * Math.min(1, i / 12);
  return applyAudioFilter(sound, createAudioFilter('band', frequency, q));
}

interface BellKind {
  /** Vibrations of the bell: frequency relative to its note, loudness, and length relative to the longest one. */
  partials: readonly Vibration[];
  clapper: number;
}

const bellKinds = {
  /** A cast bronze church bell. Such bells sound a minor third. */
  church: {
    partials: [
      [0.5, 0.55, 1],
      [1, 0.8, 0.62],
      [1.19, 0.7, 0.5],
      [1.5, 0.28, 0.34],
      [2, 1, 0.34],
      [2.52, 0.3, 0.2],
      [2.66, 0.24, 0.18],
      [3.01, 0.42, 0.16],
      [4.17, 0.26, 0.1],
      [5.43, 0.16, 0.07],
      [6.8, 0.1, 0.05],
    ],
    clapper: 0.25,
  },
  /** A sheep bell of sheet iron. */
  sheep: {
    partials: [
      [1, 1, 1],
      [1.51, 0.5, 0.7],
      [2.32, 0.62, 0.6],
      [2.9, 0.35, 0.45],
      [3.85, 0.3, 0.34],
      [5.2, 0.2, 0.22],
      [6.9, 0.12, 0.16],
    ],
    clapper: 0.5,
  },
  /** A small clear bell, as on a shop door. */
  hand: {
    partials: [
      [1, 1, 1],
      [2.005, 0.42, 0.8],
      [2.98, 0.3, 0.5],
      [4.21, 0.22, 0.34],
      [5.41, 0.12, 0.25],
    ],
    clapper: 0.18,
  },
  /** Two gold coins that touch. */
  coin: {
    partials: [
      [1, 0.6, 1],
      [1.43, 1, 0.8],
      [2.11, 0.7, 0.7],
      [2.87, 0.5, 0.45],
    ],
    clapper: 0.3,
  },
} satisfies Record<string, BellKind>;

type BellName = keyof typeof bellKinds;

/** A bell of this frequency that rings for `rings` seconds. */
export function synthesizeBell(
  name: BellName,
  random: Random,
  frequency: number,
  rings: number,
): AudioSamples {
  const { partials, clapper } = bellKinds[name];
  const vibrations = partials.flatMap(([ratio, loudness, time]): Vibration[] => {
    const at = frequency * ratio * (1 + randomOffset(random, 0.003));
    // real bells are not quite round, so each vibration is split into two close ones that beat against each other
    const apart = randomBetween(random, 0.3, 1.1);
    return [
      [at, loudness * 0.62, time * rings * 1.5],
      [at + apart, loudness * 0.38, time * rings * 1.35],
    ];
  });
  const sound = fadeSound(createVibrations(vibrations, rings), 0, rings / 3);
  mixSound(sound, createNoiseBurst(random, 0.02, Math.min(9000, frequency * 5), 0.8), 0, clapper * 2);
  return sound.map((value) => value * 0.5);
}

/**
 * A tapan, the big drum of Bulgarian dances, played with a heavy stick on one side and a thin one on the other.
 * `weight` goes from 0 (only the thin stick) to 1.
 */
export function synthesizeTapanDrum(random: Random, weight: number, tone = 82): AudioSamples {
  const sound = createSilence(weight > 0.3 ? 0.75 : 0.2);
  if (weight > 0.3) {
    // the skin is tighter at the moment of the blow, so the tone falls
    let phase = 0;
    let tight = 0.9;
    let loud = 0.62 * weight;
    for (let i = 0; i < sound.length; i++) {
      phase += (2 * Math.PI * tone * (1 + tight)) / SAMPLE_RATE;
      sound[i] = Math.sin(phase) * loud * Math.min(1, i / 20);
      tight *= 1 - 42 / SAMPLE_RATE;
      loud *= 1 - 11 / SAMPLE_RATE;
    }
    const skin: Vibration[] = [
      [tone * 1.59, 0.5, 0.26],
      [tone * 2.14, 0.46, 0.22],
      [tone * 2.92, 0.42, 0.17],
      [tone * 4.1, 0.36, 0.13],
      [tone * 5.4, 0.26, 0.1],
      [tone * 7.3, 0.18, 0.07],
    ];
    mixSound(sound, createVibrations(skin, 0.3), 0, weight * 0.9);
    mixSound(sound, createNoiseBurst(random, 0.03, 1100, 0.7), 0, weight * 1.8);
  }
  const slap: Vibration[] = [
    [320 * (1 + randomOffset(random, 0.05)), 0.4, 0.07],
    [760, 0.3, 0.05],
  ];
  mixSound(sound, createVibrations(slap, 0.1), 0, 0.5);
  return mixSound(sound, createNoiseBurst(random, 0.05, 3400, 0.6), 0, 0.9 - weight * 0.5);
}

/** A klepalo, the wooden board that calls monks to prayer. */
export function synthesizeKlepaloBoard(random: Random, force = 1): AudioSamples {
  const size = randomBetween(random, 0.98, 1.02);
  const board: Vibration[] = [
    [392 * size, 0.8, 0.2],
    [1010 * size, 0.6, 0.14],
    [1870 * size, 0.34, 0.09],
    [2960 * size, 0.2, 0.05],
  ];
  return mixSound(createVibrations(board, 0.26), createNoiseBurst(random, 0.012, 2600, 0.7), 0, force).map(
    (value) => value * force,
  );
}

/** A wooden stamp that hits paper on a table, and the ink that comes off the paper. */
export function synthesizeStampImpact(random: Random, weight = 1): AudioSamples {
  const sound = createSilence(0.5);
  const wood: Vibration[] = [
    [74, 0.4, 0.18],
    [118, 0.5, 0.2],
    [187, 0.6, 0.2],
    [296, 0.62, 0.17],
    [468, 0.6, 0.14],
    [812, 0.5, 0.09],
    [1370, 0.3, 0.05],
  ];
  const size = randomBetween(random, 0.93, 1.07);
  mixSound(
    sound,
    createVibrations(
      wood.map(([at, loud, time]) => [at * size, loud * weight, time] as const),
      0.4,
    ),
  );
  mixSound(sound, createNoiseBurst(random, 0.018, 1700, 0.5), 0, 1.4);
  const ink = createSilence(0.09);
  for (let i = 0; i < ink.length; i++) {
    const t = i / ink.length;
    ink[i] = randomOffset(random, 2) * Math.sin(Math.PI * t) ** 2 * (0.3 + 0.7 * t);
  }
  mixSound(sound, applyAudioFilter(ink, createAudioFilter('band', 2300, 1.6)), 0.05, 0.35);
  return mixSound(sound, createNoiseBurst(random, 0.012, 3100, 1.2), 0.142, 0.55);
}
