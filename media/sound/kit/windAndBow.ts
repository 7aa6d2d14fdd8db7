import { randomOffset, createRandom } from '../../draw/kit/random';
import { getNoteFrequency, SAMPLE_RATE, createSilence, type AudioSamples } from './samples';

interface Instrument {
  /** Loudness of the tone and its overtones. */
  overtones: readonly number[];
  breath: number;
  attack: number;
  release: number;
  vibrato: number;
  /** Seconds in which the pitch slides from one note to the next. */
  glide: number;
}

const instruments = {
  /** A shepherd's flute: few overtones and much air. */
  kaval: {
    overtones: [1, 0.42, 0.3, 0.1, 0.07, 0.03],
    breath: 0.5,
    attack: 0.05,
    release: 0.09,
    vibrato: 0.006,
    glide: 0.018,
  },
  /** The deep bagpipe of the Rhodopes, which has no pauses for breath. */
  gaida: {
    overtones: [0.5, 0.7, 1, 0.86, 0.62, 0.5, 0.44, 0.3, 0.24, 0.2, 0.13, 0.1, 0.07],
    breath: 0.02,
    attack: 0.02,
    release: 0.03,
    vibrato: 0.002,
    glide: 0.006,
  },
  /** A fiddle that is held upright on the knee. */
  gadulka: {
    overtones: [1, 0.74, 0.62, 0.4, 0.42, 0.28, 0.2, 0.16, 0.12, 0.08, 0.05],
    breath: 0.07,
    attack: 0.06,
    release: 0.07,
    vibrato: 0.007,
    glide: 0.022,
  },
} satisfies Record<string, Instrument>;

export type WindOrBowInstrument = keyof typeof instruments;

/** A note: its start and length in seconds, its key number and its loudness. */
export interface TimedNote {
  at: number;
  lasts: number;
  key: number;
  force?: number;
}

const WAVE_SAMPLES = 2048;
const waveCache = new Map<string, AudioSamples>();

/** One period of an instrument's wave. Overtones too high for the sample rate are left out. */
function getWave(name: WindOrBowInstrument, frequency: number): AudioSamples {
  const { overtones } = instruments[name];
  const count = Math.max(1, Math.min(overtones.length, Math.floor((SAMPLE_RATE * 0.42) / frequency)));
  const id = `${name} ${count}`;
  let table = waveCache.get(id);
  if (!table) {
    table = new Float32Array(WAVE_SAMPLES + 1);
    for (let k = 0; k < count; k++)
      for (let i = 0; i <= WAVE_SAMPLES; i++)
        table[i]! += overtones[k]! * Math.sin((2 * Math.PI * (k + 1) * i) / WAVE_SAMPLES + k * k * 0.7);
    const peak = table.reduce((top, value) => Math.max(top, Math.abs(value)), 0);
    table = table.map((value) => value / peak);
    waveCache.set(id, table);
  }
  return table;
}

/** Pitch and loudness are updated every 32 samples, which is one millisecond. */
const UPDATE_SAMPLES = 32;

/** Plays notes on a wind or bowed instrument. Notes that touch are connected, and the pitch slides between them. */
export function synthesizeSustainedNotes(
  name: WindOrBowInstrument,
  tones: readonly TimedNote[],
  seconds: number,
  seed = 1,
): AudioSamples {
  const { breath, attack, release, vibrato, glide } = instruments[name];
  const sound = createSilence(seconds);
  const random = createRandom(seed);
  const changePerUpdate = (time: number) => 1 - Math.exp(-UPDATE_SAMPLES / (time * SAMPLE_RATE));
  const slide = changePerUpdate(glide);
  const rise = changePerUpdate(attack / 2.5);
  const fall = changePerUpdate(release / 2.5);
  let table = getWave(name, 440);
  let tone: TimedNote | undefined;
  let next = 0;
  let targetFrequency = 0;
  let frequency = 0;
  let phase = 0;
  let loudness = 0;
  let settled = 0;
  let depth = 0;
  let air = 0;
  let previousAir = 0;
  let lastNoise = 0;
  let previousNoise = 0;
  for (let block = 0; block < sound.length; block += UPDATE_SAMPLES) {
    const now = block / SAMPLE_RATE;
    while (next < tones.length && now >= tones[next]!.at) {
      tone = tones[next++]!;
      targetFrequency = getNoteFrequency(tone.key);
      if (loudness < 0.02) frequency = targetFrequency;
      table = getWave(name, targetFrequency * 1.06);
      settled = 0;
    }
    const targetLoudness = tone && now < tone.at + tone.lasts ? (tone.force ?? 0.8) * 0.5 : 0;
    if (!targetLoudness && loudness < 1e-4) continue;
    const startLoudness = loudness;
    loudness += (targetLoudness - loudness) * (targetLoudness > loudness ? rise : fall);
    frequency += (targetFrequency - frequency) * slide;
    settled = Math.min(1, settled + (2.2 * UPDATE_SAMPLES) / SAMPLE_RATE);
    // vibrato begins once a note has been held for a while, in pitch and in loudness
    depth += (settled ** 2 - depth) * 0.05;
    const tremble = depth * Math.sin(2 * Math.PI * 5.1 * now);
    const phaseStep = (frequency * (1 + vibrato * tremble) * WAVE_SAMPLES) / SAMPLE_RATE;
    const tremolo = 0.85 + 0.15 * depth + 14 * vibrato * tremble;
    // the start of a note has more air in it, centred on the second overtone
    const blowing = breath * (1 - 0.6 * settled);
    const pole = 2 * 0.94 * Math.cos(Math.min(2.4, (2 * Math.PI * frequency * 2.4) / SAMPLE_RATE));
    const end = Math.min(sound.length, block + UPDATE_SAMPLES);
    for (let i = block; i < end; i++) {
      phase += phaseStep;
      if (phase >= WAVE_SAMPLES) phase -= WAVE_SAMPLES;
      const index = phase | 0;
      const value = table[index]! + (table[index + 1]! - table[index]!) * (phase - index);
      const gain = (startLoudness + ((loudness - startLoudness) * (i - block)) / UPDATE_SAMPLES) * tremolo;
      if (blowing) {
        const noise = randomOffset(random, 0.12);
        const hiss = pole * air - 0.8836 * previousAir + noise - previousNoise;
        previousNoise = lastNoise;
        lastNoise = noise;
        previousAir = air;
        air = hiss;
      }
      sound[i] = gain * (value + blowing * air);
    }
  }
  return sound;
}
