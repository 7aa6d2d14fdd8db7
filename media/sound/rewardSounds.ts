import { randomBetween, createRandom, hashToSeed, type Random } from '../draw/kit/random';
import { synthesizeSustainedNotes } from './kit/windAndBow';
import { synthesizePluckedString } from './kit/strings';
import { addRoomEcho } from './kit/room';
import {
  synthesizeBell,
  createNoiseBurst,
  synthesizeStampImpact,
  synthesizeTapanDrum,
} from './kit/percussion';
import { mixSound, getNoteFrequency, createSilence, type AudioSamples } from './kit/samples';
import { getMidiKeyNumber, fitNotesToRhythm } from './musicTheory';
import { synthesizeDrumRhythm, synthesizePluckedTune, synthesizeSustainedTune, type Tune } from './playTunes';

/** The theme of the game, a rachenitsa dance. Rewards play its beginning, the final victory plays all of it. */
const THEME = [0, 2, 4, 4, 5, 4, 2, 4, 5, 7, 7, 5, 4, 5, 7, 9, 7, 5, 4, 2, 1, 0] as const;
const D4 = 62;

const createTune = (steps: readonly number[], beat: number, tonic = D4, bars?: number): Tune => ({
  notes: fitNotesToRhythm(steps, 'rachenitsa', bars),
  mode: 'mixolydian',
  tonic,
  beat,
});

/** Plucks notes quickly one after the other. */
function pluckQuickly(
  output: AudioSamples,
  random: Random,
  keys: readonly number[],
  at: number,
  apart: number,
  gain: number,
): void {
  keys.forEach((key, i) =>
    mixSound(
      output,
      synthesizePluckedString('tambura', random, getNoteFrequency(key), 1.5, 0.75),
      at + i * apart,
      gain,
    ),
  );
}

/** Falling coins, many at first and then fewer. */
function addFallingCoins(
  output: AudioSamples,
  random: Random,
  at: number,
  count: number,
  seconds: number,
  gain: number,
): void {
  for (let i = 0; i < count; i++) {
    const when = at + seconds * (i / count) ** 1.6 + randomBetween(random, 0, 0.03);
    const tone = getNoteFrequency(D4 + 36) * 2 ** randomBetween(random, 0, 1);
    mixSound(
      output,
      synthesizeBell('coin', random, tone, randomBetween(random, 0.12, 0.4)),
      when,
      gain * randomBetween(random, 0.4, 1),
    );
  }
}

/** A drum roll that gets louder. */
function addDrumRoll(output: AudioSamples, random: Random, from: number, to: number, gain: number): void {
  for (let at = from; at < to - 0.03; at += 0.062) {
    const near = (at - from) / (to - from);
    mixSound(
      output,
      synthesizeTapanDrum(random, near > 0.55 ? 0.45 : 0),
      at,
      gain * (0.15 + 0.85 * near * near),
    );
  }
}

function composeMedalSound(random: Random, tier: 'bronze' | 'silver' | 'gold'): AudioSamples {
  const weight = { bronze: 1, silver: 2, gold: 3 }[tier];
  const output = createSilence(2.2 + weight * 0.6);
  const base = D4 + { bronze: 0, silver: 5, gold: 7 }[tier];
  mixSound(output, synthesizeTapanDrum(random, 1), 0, 0.9);
  // heavier metals are struck more often and ring brighter
  for (let i = 0; i < weight; i++)
    mixSound(
      output,
      synthesizeBell('church', random, getNoteFrequency(base + [0, 7, 12][i]!), 1.4 + weight * 0.5),
      i * 0.16,
      0.55,
    );
  const steps = THEME.slice(0, 3 + weight);
  synthesizePluckedTune(output, random, 'tambura', createTune(steps, 0.075, base), 0.16 * weight, 0.5);
  if (tier === 'gold') {
    synthesizeDrumRhythm(output, random, 'rachenitsa', 2, 0.075, 0.48, 0.5);
    synthesizeSustainedTune(output, random, 'kaval', createTune([4, 5, 7], 0.13, base + 12), 1.03, 0.22);
    addFallingCoins(output, random, 0.1, 14, 1.4, 0.1);
  }
  return addRoomEcho(output, 'square');
}

/** For a completed mission or route. The picture grows for 1.2 seconds, then the screen shakes and shows the text. */
function composeMissionSound(
  random: Random,
  call: readonly number[],
  mode: Tune['mode'],
  above = 0,
): AudioSamples {
  const tonic = D4 + above;
  const output = createSilence(5);
  addDrumRoll(output, random, 0, 1.2, 0.5);
  mixSound(
    output,
    synthesizeSustainedNotes('gadulka', [{ at: 0, lasts: 1.15, key: tonic - 12, force: 0.6 }], 1.5),
    0,
    0.4,
  );
  [0, 7, 12].forEach((above) =>
    mixSound(
      output,
      synthesizePluckedString('tambura', random, getNoteFrequency(tonic + above), 2),
      1.2,
      0.5,
    ),
  );
  mixSound(output, synthesizeTapanDrum(random, 1), 1.2, 1.2);
  mixSound(output, synthesizeBell('church', random, getNoteFrequency(tonic), 3), 1.2, 0.6);
  const melody: Tune = { ...createTune(call, 0.105, tonic + 12, 2), mode };
  synthesizePluckedTune(output, random, 'tambura', melody, 1.4, 0.55);
  synthesizeSustainedTune(output, random, 'kaval', melody, 1.4, 0.26);
  synthesizeDrumRhythm(output, random, 'rachenitsa', 2, 0.105, 1.4, 0.5);
  mixSound(output, synthesizeBell('church', random, getNoteFrequency(tonic + 12), 2), 1.4 + 14 * 0.105, 0.4);
  return addRoomEcho(output, 'square');
}

/** The melody of each route: its steps, its mode, and how many half tones it is moved from the common key. */
const ROUTE_MELODIES: readonly [route: string, call: readonly number[], mode: Tune['mode'], above: number][] =
  [
    ['april', [0, 4, 4, 5, 7, 5, 4, 2, 4, 0], 'minor', 0],
    ['tsars', [7, 4, 5, 7, 9, 7, 5, 4, 2, 0], 'mixolydian', -2],
    ['fortresses', [0, 0, 4, 4, 2, 3, 4, 2, 0, 0], 'dorian', -5],
    ['heroes', [4, 7, 4, 5, 7, 9, 7, 5, 4, 7], 'dorian', 2],
    ['ilinden', [4, 3, 2, 1, 2, 3, 2, 1, 1, 0], 'hijaz', 2],
    ['levski', [0, 2, 4, 7, 7, 5, 4, 5, 2, 4], 'minor', 3],
    ['liberation', [0, 4, 7, 7, 4, 7, 9, 7, 7, 4], 'major', 0],
    ['nature', [5, 4, 3, 4, 2, 3, 1, 2, 0, 0], 'rhodope', 5],
    ['revival', [2, 4, 5, 4, 2, 4, 7, 5, 4, 2], 'major', -3],
    ['thracian', [0, 1, 0, 3, 2, 1, 4, 3, 1, 0], 'phrygian', -4],
    ['holy', [4, 4, 3, 2, 3, 4, 2, 1, 0, 0], 'dorian', -7],
    ['black-sea', [0, 2, 4, 2, 5, 4, 7, 4, 2, 0], 'rhodope', -2],
  ];

/** Sounds of rewards by file name. Comments say what the screen shows meanwhile, because the sounds follow it. */
export const rewardSounds: Readonly<Record<string, (random: Random) => AudioSamples>> = {
  /** A stamp lands on the page. */
  achievement(random) {
    const output = createSilence(1.5);
    mixSound(output, synthesizeStampImpact(random, 1.4), 0, 1);
    mixSound(output, synthesizeTapanDrum(random, 1, 70), 0, 0.7);
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 24), 1.3), 0.03, 0.7);
    return addRoomEcho(output, 'chamber', 2);
  },
  'stamp-congrats'(random) {
    const output = createSilence(2.8);
    mixSound(output, synthesizeStampImpact(random, 0.7), 0, 0.7);
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 19), 1.2), 0, 0.35);
    synthesizePluckedTune(output, random, 'tambura', createTune(THEME.slice(0, 7), 0.07), 0.15, 0.7);
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 24), 1.3), 0.15 + 14 * 0.07, 0.35);
    return addRoomEcho(output, 'chamber');
  },
  'badge-unlock'(random) {
    const output = createSilence(2.8);
    mixSound(output, synthesizeBell('sheep', random, getNoteFrequency(D4 + 12), 0.8), 0, 0.7);
    mixSound(output, synthesizeTapanDrum(random, 0.8), 0, 0.9);
    pluckQuickly(
      output,
      random,
      [0, 4, 7, 12, 16].map((above) => D4 + above),
      0.06,
      0.07,
      0.55,
    );
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 28), 1.6), 0.42, 0.4);
    return addRoomEcho(output, 'chamber');
  },
  'badge-reward'(random) {
    const output = createSilence(3.6);
    mixSound(output, synthesizeBell('sheep', random, getNoteFrequency(D4 + 12), 0.8), 0, 0.7);
    const dance = createTune([0, 2, 4, 5, 4, 7, 5, 4, 2, 0], 0.085, D4 + 12, 2);
    synthesizePluckedTune(output, random, 'tambura', dance, 0.08, 0.55);
    synthesizeSustainedTune(output, random, 'kaval', dance, 0.08, 0.25);
    synthesizeDrumRhythm(output, random, 'rachenitsa', 2, 0.085, 0.08, 0.7);
    const end = 0.08 + 14 * 0.085;
    [0, 7, 12, 16].forEach((above) =>
      mixSound(
        output,
        synthesizePluckedString('tambura', random, getNoteFrequency(D4 + above), 1.8),
        end,
        0.4,
      ),
    );
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 24), 1.6), end, 0.4);
    return addRoomEcho(output, 'square');
  },
  'medal-bronze': (random) => composeMedalSound(random, 'bronze'),
  'medal-silver': (random) => composeMedalSound(random, 'silver'),
  'medal-gold': (random) => composeMedalSound(random, 'gold'),
  /** A deep, slow sound for an artifact. */
  'artifact-reveal'(random) {
    const output = createSilence(3.6);
    mixSound(output, synthesizeTapanDrum(random, 1, 46), 0, 1);
    [0, 3, 7, 10, 12, 15, 19].forEach((above, i) =>
      mixSound(
        output,
        synthesizePluckedString('lyre', random, getNoteFrequency(D4 - 12 + above), 2.4, 0.7),
        0.04 + i * 0.065,
        0.6,
      ),
    );
    mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4 + 7), 2.6), 0.1, 0.35);
    addFallingCoins(output, random, 0.15, 16, 1.3, 0.09);
    mixSound(
      output,
      synthesizeSustainedNotes('kaval', [{ at: 0, lasts: 1.1, key: D4 + 19, force: 0.6 }], 1.6),
      0.55,
      0.25,
    );
    return addRoomEcho(output, 'cave', 0.7);
  },
  /** Stays quiet after 0.8 seconds, when the hero begins to speak. */
  'hero-unlock'(random) {
    const output = createSilence(3);
    mixSound(output, synthesizeTapanDrum(random, 1, 58), 0, 1.2);
    mixSound(output, synthesizeTapanDrum(random, 1, 64), 0.16, 0.9);
    [-12, 0, 7, 12].forEach((above, i) =>
      mixSound(
        output,
        synthesizePluckedString('tambura', random, getNoteFrequency(D4 + above), 2),
        0.16 + i * 0.018,
        0.55,
      ),
    );
    mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4), 2.4), 0.16, 0.3);
    return addRoomEcho(output, 'square');
  },
  /** Stamps turn first; the logo appears after 3 seconds, the title after 5.8 and the certificate after 8. */
  victory(random) {
    const output = createSilence(13);
    const beat = 0.1;
    mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4 + 12), 2.5), 0, 0.4);
    addDrumRoll(output, random, 0, 0.6, 0.4);
    const dance = createTune(THEME, beat, D4 + 12, 4);
    [0.6, 3].forEach((at, round) => {
      synthesizePluckedTune(output, random, 'tambura', dance, at, 0.5);
      if (round) synthesizeSustainedTune(output, random, 'kaval', dance, at, 0.27);
      synthesizeDrumRhythm(output, random, 'rachenitsa', round ? 4 : 3, beat, at, 0.6);
    });
    mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4), 4), 3, 0.55);
    [0, 7, 12, 16, 19].forEach((above, i) =>
      mixSound(
        output,
        synthesizePluckedString('tambura', random, getNoteFrequency(D4 + above), 3),
        5.8 + i * 0.02,
        0.5,
      ),
    );
    mixSound(output, synthesizeTapanDrum(random, 1, 54), 5.8, 1.3);
    [0, 7, 12, 4, 7, 0].forEach((above, i) =>
      mixSound(
        output,
        synthesizeBell('church', random, getNoteFrequency(D4 + above), 4.5),
        5.8 + i * 0.44,
        0.5 - i * 0.04,
      ),
    );
    const thanks: Tune = { ...createTune([7, 5, 4, 2, 4, 2, 1, 0], 0.24, D4 + 12, 2) };
    synthesizeSustainedTune(output, random, 'kaval', thanks, 8, 0.3);
    mixSound(
      output,
      synthesizeSustainedNotes('gadulka', [{ at: 0, lasts: 3.4, key: D4, force: 0.4 }], 4),
      8,
      0.3,
    );
    return addRoomEcho(output, 'church', 0.8);
  },
  'mission-complete': (random) => composeMissionSound(random, [4, 5, 7, 5, 4, 2, 4, 2, 1, 0], 'mixolydian'),
  ...Object.fromEntries(
    ROUTE_MELODIES.map(([route, ...call]) => [
      `mission-complete-${route}`,
      (random: Random) => composeMissionSound(random, ...call),
    ]),
  ),
  /** The slot machine stops and pays out. */
  'slot-reveal'(random) {
    const output = createSilence(2.9);
    mixSound(output, synthesizeBell('sheep', random, getNoteFrequency(D4 + 12), 0.7), 0, 0.5);
    mixSound(output, synthesizeTapanDrum(random, 1), 0, 0.9);
    pluckQuickly(
      output,
      random,
      [0, 4, 7, 10, 12, 16, 19].map((above) => D4 + above),
      0,
      0.055,
      0.5,
    );
    addFallingCoins(output, random, 0.05, 34, 1.5, 0.2);
    [0.42, 0.56, 0.7].forEach((at, i) =>
      mixSound(
        output,
        synthesizeBell('hand', random, getNoteFrequency(D4 + 24 + [0, 4, 7][i]!), 1.5),
        at,
        0.32,
      ),
    );
    return addRoomEcho(output, 'chamber');
  },
  /** The new figure appears; its name follows after 0.9 seconds. */
  'level up'(random) {
    const output = createSilence(3.9);
    const climb = createTune([0, 1, 2, 4, 5, 7], 0.128, D4);
    synthesizePluckedTune(output, random, 'tambura', climb, 0, 0.5);
    synthesizeSustainedTune(output, random, 'gaida', climb, 0, 0.16);
    addDrumRoll(output, random, 0.1, 0.9, 0.4);
    [0, 7, 12, 16, 19].forEach((above, i) =>
      mixSound(
        output,
        synthesizePluckedString('tambura', random, getNoteFrequency(D4 + above), 2.4),
        0.9 + i * 0.012,
        0.5,
      ),
    );
    mixSound(output, synthesizeTapanDrum(random, 1), 0.9, 1.2);
    mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4 + 12), 2.6), 0.9, 0.55);
    mixSound(
      output,
      synthesizeSustainedNotes('gaida', [{ at: 0, lasts: 1.3, key: D4 + 12, force: 0.6 }], 1.8),
      0.9,
      0.2,
    );
    return addRoomEcho(output, 'square');
  },
  /** For doubled points: a melody, and then the same melody twice as fast. */
  'music-reward'(random) {
    const output = createSilence(3.2);
    const call = [0, 4, 5, 7];
    synthesizePluckedTune(output, random, 'tambura', createTune(call, 0.09, D4 + 12), 0, 0.6);
    synthesizePluckedTune(output, random, 'tambura', createTune(call, 0.045, D4 + 24), 0.63, 0.5);
    mixSound(output, synthesizeTapanDrum(random, 1), 0, 0.9);
    mixSound(output, synthesizeTapanDrum(random, 1), 0.63, 0.9);
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 24), 1), 0, 0.3);
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 36), 1.6), 0.945, 0.3);
    addFallingCoins(output, random, 0.95, 12, 0.8, 0.14);
    return addRoomEcho(output, 'chamber');
  },
  /** A flash, then a card that turns five times, slows down and stops after 5.8 seconds. */
  'open-card-sound'(random) {
    const output = createSilence(6);
    mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4 + 12), 2), 0, 0.35);
    mixSound(output, synthesizeTapanDrum(random, 0.8), 0, 0.7);
    mixSound(output, createNoiseBurst(random, 0.9, 2200, 0.5), 0, 0.6);
    // a rush of air for each half turn, at the moment when the animation shows it
    for (let half = 0; half < 10; half++) {
      const turned = (half + 0.5) / 2;
      const at = turned < 3 ? 0.8 + turned * 0.714 : 2.943 + 2.857 * (1 - Math.sqrt((5 - turned) / 2));
      mixSound(output, createNoiseBurst(random, 0.16, 1500 + 900 * (half % 2), 1.1), at, 0.5 + 0.05 * half);
    }
    const climb = [0, 4, 7, 12, 16, 19, 24];
    climb.forEach((above, i) =>
      mixSound(
        output,
        synthesizePluckedString('lyre', random, getNoteFrequency(D4 - 12 + above), 2, 0.5),
        1 + i * 0.62,
        0.34,
      ),
    );
    addDrumRoll(output, random, 4.3, 5.8, 0.4);
    return addRoomEcho(output, 'chamber');
  },
  /** For cards without a sound of their own, such as myth cards. */
  'card-unlocked'(random) {
    const output = createSilence(2.8);
    mixSound(output, synthesizeTapanDrum(random, 0.8), 0, 0.8);
    synthesizePluckedTune(output, random, 'tambura', createTune([4, 5, 7, 4, 0], 0.1, D4 + 12), 0.02, 0.6);
    mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 24), 1.5), 0.9, 0.35);
    return addRoomEcho(output, 'chamber');
  },
};

/** For a reward without a composition of its own: eight notes that depend on its name. */
export function composeRewardSound(name: string): AudioSamples {
  const random = createRandom(hashToSeed(name));
  const output = createSilence(2.6);
  const steps = [0, 2, 4, 5, 7, 4, 2].map((step) => step + Math.floor(random() * 2));
  const call = createTune([...steps, 0], 0.075, D4 + Math.floor(random() * 7) - 3);
  synthesizePluckedTune(output, random, 'tambura', call, 0, 0.7);
  const end = call.notes.at(-1)!.beat * call.beat;
  mixSound(
    output,
    synthesizeBell('hand', random, getNoteFrequency(getMidiKeyNumber(call.mode, call.tonic + 12, 0)), 1.4),
    end,
    0.35,
  );
  return addRoomEcho(output, 'chamber');
}
