import { around, seeded } from '../../draw/kit/random';
import { pitch, RATE, silence, type Sound } from './tape';

interface Voice {
  /** Loudness of the tone and its overtones. */
  overtones: readonly number[];
  breath: number;
  rise: number;
  fall: number;
  vibrato: number;
  /** Seconds in which the pitch slides from one note to the next. */
  glide: number;
}

const voices = {
  /** A shepherd's flute: few overtones and much air. */
  kaval: {
    overtones: [1, 0.42, 0.3, 0.1, 0.07, 0.03],
    breath: 0.5,
    rise: 0.05,
    fall: 0.09,
    vibrato: 0.006,
    glide: 0.018,
  },
  /** The deep bagpipe of the Rhodopes, which has no pauses for breath. */
  gaida: {
    overtones: [0.5, 0.7, 1, 0.86, 0.62, 0.5, 0.44, 0.3, 0.24, 0.2, 0.13, 0.1, 0.07],
    breath: 0.02,
    rise: 0.02,
    fall: 0.03,
    vibrato: 0.002,
    glide: 0.006,
  },
  /** A fiddle that is held upright on the knee. */
  gadulka: {
    overtones: [1, 0.74, 0.62, 0.4, 0.42, 0.28, 0.2, 0.16, 0.12, 0.08, 0.05],
    breath: 0.07,
    rise: 0.06,
    fall: 0.07,
    vibrato: 0.007,
    glide: 0.022,
  },
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;

/** A note: its start and length in seconds, its key number and its loudness. */
export interface Tone {
  at: number;
  lasts: number;
  key: number;
  force?: number;
}

const SIZE = 2048;
const waves = new Map<string, Sound>();

/** One period of an instrument's wave. Overtones too high for the sample rate are left out. */
function wave(name: VoiceName, frequency: number): Sound {
  const { overtones } = voices[name];
  const count = Math.max(1, Math.min(overtones.length, Math.floor((RATE * 0.42) / frequency)));
  const id = `${name} ${count}`;
  let table = waves.get(id);
  if (!table) {
    table = new Float32Array(SIZE + 1);
    for (let k = 0; k < count; k++)
      for (let i = 0; i <= SIZE; i++)
        table[i]! += overtones[k]! * Math.sin((2 * Math.PI * (k + 1) * i) / SIZE + k * k * 0.7);
    const peak = table.reduce((top, value) => Math.max(top, Math.abs(value)), 0);
    table = table.map((value) => value / peak);
    waves.set(id, table);
  }
  return table;
}

/** Pitch and loudness are updated every 32 samples, which is one millisecond. */
const STEP = 32;

/** Plays notes on a wind or bowed instrument. Notes that touch are connected, and the pitch slides between them. */
export function blown(name: VoiceName, tones: readonly Tone[], seconds: number, seed = 1): Sound {
  const { breath, rise, fall, vibrato, glide } = voices[name];
  const sound = silence(seconds);
  const random = seeded(seed);
  const part = (time: number) => 1 - Math.exp(-STEP / (time * RATE));
  const [slide, up, down] = [part(glide), part(rise / 2.5), part(fall / 2.5)];
  let table = wave(name, 440);
  let tone: Tone | undefined;
  let next = 0;
  let target = 0;
  let frequency = 0;
  let phase = 0;
  let loud = 0;
  let settled = 0;
  let depth = 0;
  let air = 0;
  let airBefore = 0;
  let puff = 0;
  let puffBefore = 0;
  for (let block = 0; block < sound.length; block += STEP) {
    const now = block / RATE;
    while (next < tones.length && now >= tones[next]!.at) {
      tone = tones[next++]!;
      target = pitch(tone.key);
      if (loud < 0.02) frequency = target;
      table = wave(name, target * 1.06);
      settled = 0;
    }
    const wanted = tone && now < tone.at + tone.lasts ? (tone.force ?? 0.8) * 0.5 : 0;
    if (!wanted && loud < 1e-4) continue;
    const before = loud;
    loud += (wanted - loud) * (wanted > loud ? up : down);
    frequency += (target - frequency) * slide;
    settled = Math.min(1, settled + (2.2 * STEP) / RATE);
    // vibrato begins once a note has been held for a while, in pitch and in loudness
    depth += (settled ** 2 - depth) * 0.05;
    const tremble = depth * Math.sin(2 * Math.PI * 5.1 * now);
    const turn = (frequency * (1 + vibrato * tremble) * SIZE) / RATE;
    const full = 0.85 + 0.15 * depth + 14 * vibrato * tremble;
    // the start of a note has more air in it, centred on the second overtone
    const blowing = breath * (1 - 0.6 * settled);
    const pole = 2 * 0.94 * Math.cos(Math.min(2.4, (2 * Math.PI * frequency * 2.4) / RATE));
    const end = Math.min(sound.length, block + STEP);
    for (let i = block; i < end; i++) {
      phase += turn;
      if (phase >= SIZE) phase -= SIZE;
      const index = phase | 0;
      const value = table[index]! + (table[index + 1]! - table[index]!) * (phase - index);
      const gain = (before + ((loud - before) * (i - block)) / STEP) * full;
      if (blowing) {
        const noise = around(random, 0.12);
        const hiss = pole * air - 0.8836 * airBefore + noise - puffBefore;
        puffBefore = puff;
        puff = noise;
        airBefore = air;
        air = hiss;
      }
      sound[i] = gain * (value + blowing * air);
    }
  }
  return sound;
}
