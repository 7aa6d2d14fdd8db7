import { pickRandom, createArray, type Random } from '../draw/kit/random';
import { synthesizeSustainedNotes, type TimedNote, type WindOrBowInstrument } from './kit/windAndBow';
import { synthesizePluckedString, type StringInstrument } from './kit/strings';
import { synthesizeTapanDrum } from './kit/percussion';
import { fadeSound, mixSound, getNoteFrequency, type AudioSamples } from './kit/samples';
import {
  getMidiKeyNumber,
  danceRhythms,
  type DanceRhythm,
  type MusicalMode,
  type WrittenNote,
} from './musicTheory';

/** Written notes with the mode, key and speed in which they are played. */
export interface Tune {
  notes: readonly WrittenNote[];
  mode: MusicalMode;
  /** The key number of step 0. */
  tonic: number;
  /** Length of a short beat in seconds. */
  beat: number;
}

/** How long strings ring after the last note, in seconds. */
const RING_SECONDS = 1.6;

export function synthesizePluckedTune(
  output: AudioSamples,
  random: Random,
  name: StringInstrument,
  tune: Tune,
  at: number,
  gain = 1,
): void {
  tune.notes.forEach((note, i) => {
    const last = i === tune.notes.length - 1;
    const force = note.strong || last ? 0.95 : 0.7;
    const rings = last ? RING_SECONDS : Math.min(RING_SECONDS, note.beats * tune.beat + 0.5);
    const key = getMidiKeyNumber(tune.mode, tune.tonic, note.step);
    mixSound(
      output,
      synthesizePluckedString(name, random, getNoteFrequency(key), rings, force),
      at + note.beat * tune.beat,
      gain,
    );
  });
}

/** Plays a tune on a wind or bowed instrument. Strong notes begin with a short grace note, as on a bagpipe. */
export function synthesizeSustainedTune(
  output: AudioSamples,
  random: Random,
  name: WindOrBowInstrument,
  tune: Tune,
  at: number,
  gain = 1,
): void {
  const tones: TimedNote[] = [];
  for (const note of tune.notes) {
    const start = note.beat * tune.beat;
    const lasts = note.beats * tune.beat * 0.96;
    const key = getMidiKeyNumber(tune.mode, tune.tonic, note.step);
    const graceNote = Math.min(0.055, lasts / 4);
    if (note.strong && tones.length) {
      tones.push({
        at: start,
        lasts: graceNote,
        key: getMidiKeyNumber(tune.mode, tune.tonic, note.step + 1),
        force: 0.7,
      });
      tones.push({ at: start + graceNote, lasts: lasts - graceNote, key, force: 0.85 });
    } else tones.push({ at: start, lasts, key, force: 0.75 });
  }
  const end = tones.at(-1)!;
  mixSound(
    output,
    synthesizeSustainedNotes(name, tones, end.at + end.lasts + 0.25, Math.floor(random() * 1e6)),
    at,
    gain,
  );
}

/** The drum under a tune: a heavy blow at the start of each bar and light ones for its other groups. */
export function synthesizeDrumRhythm(
  output: AudioSamples,
  random: Random,
  measure: DanceRhythm,
  bars: number,
  beat: number,
  at: number,
  gain = 1,
): void {
  // three variants of each blow sound natural enough
  const createBlows = (weight: number) => createArray(3, () => synthesizeTapanDrum(random, weight));
  const [heavy, medium, light] = [createBlows(1), createBlows(0.6), createBlows(0)];
  let time = at;
  for (let bar = 0; bar < bars; bar++)
    danceRhythms[measure].forEach((beats, group) => {
      const startsBar = group === 0;
      const weakBlows = beats === 3 ? medium : light;
      mixSound(output, pickRandom(random, startsBar ? heavy : weakBlows), time, gain * (startsBar ? 1 : 0.6));
      time += beats * beat;
    });
}

/** The low pipe of a bagpipe, which holds one note. */
export const synthesizeBagpipeDrone = (key: number, seconds: number): AudioSamples =>
  fadeSound(
    synthesizeSustainedNotes('gaida', [{ at: 0, lasts: seconds, key, force: 0.7 }], seconds),
    seconds / 8,
    seconds / 4,
  );
