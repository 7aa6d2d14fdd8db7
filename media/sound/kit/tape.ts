/** Samples per second of all sounds here. */
export const RATE = 32000;

export type Sound = Float32Array;

export const silence = (seconds: number): Sound => new Float32Array(Math.max(1, Math.round(seconds * RATE)));

/** Mixes a sound into a recording at a moment in seconds. What does not fit is cut off. */
export function lay(output: Sound, sound: Sound, at = 0, gain = 1): Sound {
  const from = Math.round(at * RATE);
  const first = Math.max(0, -from);
  const last = Math.min(sound.length, output.length - from);
  for (let i = first; i < last; i++) output[from + i]! += sound[i]! * gain;
  return output;
}

/** Fades a sound in and out, in place, so that its ends do not click. */
export function faded(sound: Sound, fadeIn: number, fadeOut: number): Sound {
  const rise = Math.min(sound.length, Math.round(fadeIn * RATE));
  for (let i = 0; i < rise; i++) sound[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / rise);
  const fall = Math.min(sound.length, Math.round(fadeOut * RATE));
  for (let i = 0; i < fall; i++) sound[sound.length - 1 - i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / fall);
  return sound;
}

/** The frequency of a key number, as in MIDI: 69 is A with 440 Hz. */
export const pitch = (key: number) => 440 * 2 ** ((key - 69) / 12);
