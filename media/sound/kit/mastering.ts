import { applyAudioFilter, createAudioFilter } from './filters';
import { fadeSound, SAMPLE_RATE, type AudioSamples } from './samples';

/** Weights a sound as loudness meters do: less bass, more of what a phone can play. */
const weightForLoudness = (sound: AudioSamples) =>
  applyAudioFilter(
    applyAudioFilter(sound.slice(), createAudioFilter('shelf', 1500, 0.707, 4)),
    createAudioFilter('high', 300, 0.707),
  );

/** Loudness of the loudest 0.4 seconds, in decibels below full scale. */
export function measureLoudness(sound: AudioSamples): number {
  const weighted = weightForLoudness(sound);
  const span = Math.round(0.4 * SAMPLE_RATE);
  let sum = 0;
  let top = 0;
  for (let i = 0; i < weighted.length; i++) {
    sum += weighted[i]! ** 2;
    if (i >= span) sum -= weighted[i - span]! ** 2;
    top = Math.max(top, sum);
  }
  return 10 * Math.log10(top / span + 1e-12);
}

/** Peaks above this level are rounded off, which keeps drums loud without distortion. */
const KNEE = 0.5;
const HEADROOM = 0.39;

/** Turns the volume down shortly before loud peaks and slowly up again after them. */
function limitPeaks(sound: AudioSamples): AudioSamples {
  const ceiling = 1.3;
  const ahead = 1 / (0.002 * SAMPLE_RATE);
  const recovers = 1 - Math.exp(-1 / (0.03 * SAMPLE_RATE));
  const gains = new Float32Array(sound.length);
  let gain = 1;
  for (let i = sound.length - 1; i >= 0; i--)
    gains[i] = gain = Math.min(1, gain + ahead, ceiling / (Math.abs(sound[i]!) + 1e-9));
  gain = 1;
  for (let i = 0; i < sound.length; i++) {
    gain = Math.min(gains[i]!, gain + (1 - gain) * recovers);
    const value = sound[i]! * gain;
    const over = Math.abs(value) - KNEE;
    sound[i] = over > 0 ? Math.sign(value) * (KNEE + HEADROOM * Math.tanh(over / HEADROOM)) : value;
  }
  return sound;
}

/** The index after the last audible sample. */
function findAudibleEnd(sound: AudioSamples): number {
  let last = sound.length - 1;
  while (last > 0 && Math.abs(sound[last]!) < 0.0012) last--;
  return last + 1;
}

/** Finishes a recording: removes hum, sets the common loudness and fades out the end. */
export function masterSound(sound: AudioSamples, level = -15.5): AudioSamples {
  applyAudioFilter(sound, createAudioFilter('high', 38));
  const gain = 10 ** ((level - measureLoudness(sound)) / 20);
  for (let i = 0; i < sound.length; i++) sound[i]! *= gain;
  return fadeSound(limitPeaks(sound).subarray(0, findAudibleEnd(sound)), 0.0008, 0.12);
}

/** Finishes a sound that is played in a loop. What rings on after its end is added to its start. */
export function masterLoop(sound: AudioSamples, seconds: number, level = -19): AudioSamples {
  const length = Math.round(seconds * SAMPLE_RATE);
  const loop = sound.slice(0, length);
  for (let i = length; i < sound.length; i++) loop[i % length]! += sound[i]!;
  const gain = 10 ** ((level - measureLoudness(loop)) / 20);
  return limitPeaks(loop.map((value) => value * gain));
}
