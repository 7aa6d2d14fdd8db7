/** Samples per second of all sounds here. */
export const SAMPLE_RATE = 32000;

export type AudioSamples = Float32Array;

export const createSilence = (seconds: number): AudioSamples =>
  new Float32Array(Math.max(1, Math.round(seconds * SAMPLE_RATE)));

/** Mixes a sound into a recording at a moment in seconds. What does not fit is cut off. */
export function mixSound(output: AudioSamples, sound: AudioSamples, at = 0, gain = 1): AudioSamples {
  const from = Math.round(at * SAMPLE_RATE);
  const first = Math.max(0, -from);
  const last = Math.min(sound.length, output.length - from);
  for (let i = first; i < last; i++) output[from + i]! += sound[i]! * gain;
  return output;
}

/** Fades a sound in and out, in place, so that its ends do not click. */
export function fadeSound(sound: AudioSamples, fadeIn: number, fadeOut: number): AudioSamples {
  const rise = Math.min(sound.length, Math.round(fadeIn * SAMPLE_RATE));
  for (let i = 0; i < rise; i++) sound[i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / rise);
  const fall = Math.min(sound.length, Math.round(fadeOut * SAMPLE_RATE));
  for (let i = 0; i < fall; i++) sound[sound.length - 1 - i]! *= 0.5 - 0.5 * Math.cos((Math.PI * i) / fall);
  return sound;
}

/** The frequency of a key number, as in MIDI: 69 is A with 440 Hz. */
export const getNoteFrequency = (key: number) => 440 * 2 ** ((key - 69) / 12);
