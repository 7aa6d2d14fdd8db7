import { around, type Random } from '../../draw/kit/random';
import { faded, RATE, silence, type Sound } from './tape';

interface Strings {
  /** Seconds for which a string tuned to A (440 Hz) rings. Deeper strings ring longer. */
  rings: number;
  /** From 0 (soft, like a thumb) to 1 (hard, like a plectrum). */
  bright: number;
  /** Where the string is plucked, as a share of its length. */
  place: number;
  /** Number of strings for each note. */
  course: 1 | 2;
}

const kinds = {
  /** Pairs of steel strings played with a plectrum. */
  tambura: { rings: 2.2, bright: 0.78, place: 0.13, course: 2 },
  /** Gut strings plucked with the fingers. */
  lyre: { rings: 3, bright: 0.42, place: 0.3, course: 1 },
  /** Low strings for accompaniment. */
  bass: { rings: 2.4, bright: 0.34, place: 0.2, course: 1 },
} satisfies Record<string, Strings>;

export type StringName = keyof typeof kinds;

/** The Karplus-Strong algorithm: noise that runs around a loop and loses a little energy each time. */
function string(
  sound: Sound,
  random: Random,
  frequency: number,
  { rings, bright, place }: Strings,
  force: number,
  from: number,
): void {
  const soft = 0.5 - 0.42 * bright;
  const period = RATE / frequency - soft;
  const length = Math.floor(period - 0.2);
  const rest = period - length;
  const tune = (1 - rest) / (1 + rest);
  const time = rings * (440 / frequency) ** 0.55;
  const keep = 10 ** (-3 / (frequency * time));

  const loop = new Float32Array(length);
  const hardness = 0.25 + 0.6 * bright * force;
  let smooth = 0;
  for (let i = 0; i < length; i++) {
    smooth += hardness * (around(random, 2) - smooth);
    // a plectrum pulls the string into a triangle before it lets go
    const x = i / length;
    loop[i] = smooth * 0.7 + (x < place ? x / place : (1 - x) / (1 - place)) - 0.5;
  }
  const comb = Math.max(1, Math.round(length * place));
  const plucked = loop.map((value, i) => value - loop[(i + length - comb) % length]!);
  const mean = plucked.reduce((sum, value) => sum + value, 0) / length;

  let at = 0;
  let before = 0;
  let allpassIn = 0;
  let allpassOut = 0;
  for (let i = 0; i < length; i++) loop[i] = (plucked[i]! - mean) * force;
  for (let i = from; i < sound.length; i++) {
    const value = loop[at]!;
    sound[i]! += value;
    const damped = keep * ((1 - soft) * value + soft * before);
    before = value;
    allpassOut = tune * damped + allpassIn - tune * allpassOut;
    allpassIn = damped;
    loop[at] = allpassOut;
    if (++at === length) at = 0;
  }
}

/** A plucked note. `force` goes from 0 to 1 and changes loudness and tone. */
export function pluck(
  name: StringName,
  random: Random,
  frequency: number,
  seconds: number,
  force = 0.8,
): Sound {
  const sound = silence(seconds);
  const strings = kinds[name];
  const tuned = frequency * (1 + around(random, 0.0012));
  string(sound, random, tuned, strings, force, 0);
  if (strings.course === 2)
    string(sound, random, tuned * 1.0016, strings, force * 0.8, Math.round(0.004 * RATE));
  // the hand stops the strings at the end
  return faded(sound, 0, Math.min(0.2, seconds / 4));
}
