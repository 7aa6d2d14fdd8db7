import { randomOffset, type Random } from '../../draw/kit/random';
import { fadeSound, SAMPLE_RATE, createSilence, type AudioSamples } from './samples';

interface StringKind {
  /** Seconds for which a string tuned to A (440 Hz) rings. Deeper strings ring longer. */
  rings: number;
  /** From 0 (damping, like a thumb) to 1 (hard, like a plectrum). */
  brightness: number;
  /** Where the string is plucked, as a share of its length. */
  pluckPosition: number;
  /** Number of strings for each note. */
  stringsPerNote: 1 | 2;
}

const stringKinds = {
  /** Pairs of steel strings played with a plectrum. */
  tambura: { rings: 2.2, brightness: 0.78, pluckPosition: 0.13, stringsPerNote: 2 },
  /** Gut strings plucked with the fingers. */
  lyre: { rings: 3, brightness: 0.42, pluckPosition: 0.3, stringsPerNote: 1 },
  /** Low strings for accompaniment. */
  bass: { rings: 2.4, brightness: 0.34, pluckPosition: 0.2, stringsPerNote: 1 },
} satisfies Record<string, StringKind>;

export type StringInstrument = keyof typeof stringKinds;

/** The Karplus-Strong algorithm: noise that runs around a loop and loses a little energy each time. */
function addString(
  sound: AudioSamples,
  random: Random,
  frequency: number,
  { rings, brightness, pluckPosition }: StringKind,
  force: number,
  from: number,
): void {
  const damping = 0.5 - 0.42 * brightness;
  const period = SAMPLE_RATE / frequency - damping;
  const length = Math.floor(period - 0.2);
  // an all-pass filter delays the loop by the fraction of a sample that its length cannot hold
  const fraction = period - length;
  const allpass = (1 - fraction) / (1 + fraction);
  const ringSeconds = rings * (440 / frequency) ** 0.55;
  const keptPerRound = 10 ** (-3 / (frequency * ringSeconds));

  const loop = new Float32Array(length);
  const hardness = 0.25 + 0.6 * brightness * force;
  let smoothed = 0;
  for (let i = 0; i < length; i++) {
    smoothed += hardness * (randomOffset(random, 2) - smoothed);
    // a plectrum pulls the string into a triangle before it lets go
    const x = i / length;
    loop[i] = smoothed * 0.7 + (x < pluckPosition ? x / pluckPosition : (1 - x) / (1 - pluckPosition)) - 0.5;
  }
  const combDelay = Math.max(1, Math.round(length * pluckPosition));
  const plucked = loop.map((value, i) => value - loop[(i + length - combDelay) % length]!);
  const mean = plucked.reduce((sum, value) => sum + value, 0) / length;

  let at = 0;
  let previous = 0;
  let allpassIn = 0;
  let allpassOut = 0;
  for (let i = 0; i < length; i++) loop[i] = (plucked[i]! - mean) * force;
  for (let i = from; i < sound.length; i++) {
    const value = loop[at]!;
    sound[i]! += value;
    const damped = keptPerRound * ((1 - damping) * value + damping * previous);
    previous = value;
    allpassOut = allpass * damped + allpassIn - allpass * allpassOut;
    allpassIn = damped;
    loop[at] = allpassOut;
    if (++at === length) at = 0;
  }
}

/** A plucked note. `force` goes from 0 to 1 and changes loudness and tone. */
export function synthesizePluckedString(
  name: StringInstrument,
  random: Random,
  frequency: number,
  seconds: number,
  force = 0.8,
): AudioSamples {
  const sound = createSilence(seconds);
  const strings = stringKinds[name];
  const tuned = frequency * (1 + randomOffset(random, 0.0012));
  addString(sound, random, tuned, strings, force, 0);
  if (strings.stringsPerNote === 2)
    addString(sound, random, tuned * 1.0016, strings, force * 0.8, Math.round(0.004 * SAMPLE_RATE));
  // the hand stops the strings at the end
  return fadeSound(sound, 0, Math.min(0.2, seconds / 4));
}
