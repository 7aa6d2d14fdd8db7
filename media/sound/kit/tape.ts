/** Samples a second, of everything that is played here. */
export const RATE = 32000;

export type Sound = Float32Array;

export const silence = (seconds: number): Sound => new Float32Array(Math.max(1, Math.round(seconds * RATE)));

/** Adds a sound to a tape from a moment on. What reaches over the end is cut off. */
export function lay(tape: Sound, sound: Sound, at = 0, gain = 1): Sound {
  const from = Math.round(at * RATE);
  const first = Math.max(0, -from);
  const last = Math.min(sound.length, tape.length - from);
  for (let i = first; i < last; i++) tape[from + i]! += sound[i]! * gain;
  return tape;
}

/** Lets a sound swell in and die away, so that neither end clicks. */
export function faded(sound: Sound, fadeIn: number, fadeOut: number): Sound {
  const rise = Math.min(sound.length, Math.round(fadeIn * RATE));
  for (let i = 0; i < rise; i++) sound[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / rise);
  const fall = Math.min(sound.length, Math.round(fadeOut * RATE));
  for (let i = 0; i < fall; i++) sound[sound.length - 1 - i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / fall);
  return sound;
}

/** A note's number on the piano (69 is the A of 440) as a frequency. */
export const pitch = (key: number) => 440 * 2 ** ((key - 69) / 12);
