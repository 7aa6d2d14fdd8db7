import { CREATURES, type CreatureType } from '@/data/myths/creatures';
import { MYSTICAL_PLACES, type MysticalPlace } from '@/data/myths/places';
import { randomBetween, pickRandom, createRandom, createArray, type Random } from '../draw/kit/random';
import { synthesizeSustainedNotes, type TimedNote } from './kit/windAndBow';
import { addRoomEcho } from './kit/room';
import {
  synthesizeBell,
  synthesizeKlepaloBoard,
  createNoiseBurst,
  synthesizeTapanDrum,
} from './kit/percussion';
import { mixSound, getNoteFrequency, createSilence, type AudioSamples } from './kit/samples';
import {
  createTuneGenerator,
  getMidiKeyNumber,
  fitNotesToRhythm,
  type DanceRhythm,
  type MusicalMode,
} from './musicTheory';
import { synthesizeBagpipeDrone, synthesizePluckedTune, synthesizeSustainedTune } from './playTunes';
import { synthesizeSong, type Song } from './songs';

/** The key of all myth sounds. It is the same for all, because two of them always play together. */
const D4 = 62;

/** The stamp sound that all mythical places share. The sound of the place plays over it. */
export function composeMythStampBase(): AudioSamples {
  const random = createRandom(13);
  const output = createSilence(4.2);
  mixSound(output, synthesizeTapanDrum(random, 1, 50), 0, 0.8);
  mixSound(output, synthesizeBell('church', random, getNoteFrequency(D4), 4), 0, 0.8);
  mixSound(output, synthesizeBagpipeDrone(D4 - 24, 3.6), 0.05, 0.12);
  mixSound(output, synthesizeBagpipeDrone(D4 - 17, 3.2), 0.25, 0.07);
  return addRoomEcho(output, 'cave');
}

type CreatureSound = (output: AudioSamples, random: Random) => void;

const addMelody = (
  output: AudioSamples,
  voice: 'kaval' | 'gaida' | 'gadulka',
  tones: TimedNote[],
  gain: number,
) => mixSound(output, synthesizeSustainedNotes(voice, tones, 1.6), 0, gain);

/** A short sound for each type of creature. */
const creatureSounds: Record<CreatureType, CreatureSound> = {
  /** Three slow beats of wings. */
  zmey: (output, random) =>
    [0, 0.3, 0.6].forEach((at) => mixSound(output, createNoiseBurst(random, 0.34, 320, 0.8), at, 1.6)),
  lamya: (output) =>
    addMelody(
      output,
      'gadulka',
      [
        { at: 0, lasts: 0.5, key: D4 - 19 },
        { at: 0.5, lasts: 0.5, key: D4 - 24 },
      ],
      0.6,
    ),
  samodiva: (output) =>
    addMelody(
      output,
      'kaval',
      [0, 2, 3, 7, 12].map((above, i) => ({
        at: i * 0.07,
        lasts: i === 4 ? 0.6 : 0.07,
        key: D4 + 12 + above,
      })),
      0.3,
    ),
  karakondjul: (output, random) =>
    createArray(7, (i) =>
      mixSound(
        output,
        synthesizeBell('sheep', random, getNoteFrequency(D4 + randomBetween(random, 5, 20)), 0.4),
        i * randomBetween(random, 0.06, 0.12),
        0.35,
      ),
    ),
  talasam: (output, random) =>
    [0, 0.24, 0.42].forEach((at) => mixSound(output, synthesizeKlepaloBoard(random, 0.8), at, 0.5)),
  vampir: (output) =>
    addMelody(
      output,
      'gadulka',
      [
        { at: 0, lasts: 0.4, key: D4 + 1 },
        { at: 0.4, lasts: 0.7, key: D4 },
      ],
      0.4,
    ),
  yuda: (output, random) =>
    createArray(5, (i) =>
      mixSound(output, synthesizeBell('hand', random, getNoteFrequency(D4 + 36 - i * 3), 1.2), i * 0.08, 0.2),
    ),
  other: (output, random) => mixSound(output, createNoiseBurst(random, 1.1, 900, 0.6), 0, 0.9),
};

const songModes: readonly MusicalMode[] = ['hijaz', 'minor', 'phrygian', 'dorian', 'rhodope'];
const songMeasures: readonly DanceRhythm[] = ['rachenitsa', 'chetvorno', 'pravo', 'grancharsko'];
const songInstruments = ['kaval', 'gadulka', 'gaida'] as const;

const songs: Song[] = [];

/** The song of a place has three lines of its own. The stamp plays the first; all of them play under the legend. */
function getSong(place: MysticalPlace): Song {
  if (!songs.length) {
    const write = createTuneGenerator();
    MYSTICAL_PLACES.forEach(({ region, nameBg }, index) => {
      const [call, second, last] = createArray(3, (i) => write(index * 3 + i, 7)) as [
        number[],
        number[],
        number[],
      ];
      songs.push({
        mode: region === 'Родопи' ? 'rhodope' : songModes[index % songModes.length]!,
        measure: songMeasures[Math.floor(index / 5) % songMeasures.length]!,
        tonic: D4 - 5,
        beat: 0.19,
        lines: [call, [...call.slice(0, -1), 4], second, last],
        strings: 'lyre',
        voices: createArray(3, (i) => songInstruments[(i + index) % songInstruments.length]!),
        drum: false,
        room: /пещера|дупка|гърло|прохода/i.test(nameBg) ? 'cave' : 'valley',
      });
    });
  }
  return songs[MYSTICAL_PLACES.indexOf(place)]!;
}

const getPlace = (slug: string) =>
  MYSTICAL_PLACES.find((place) => place.slug === slug) ?? MYSTICAL_PLACES[0]!;

export function composeMythStampSound(slug: string): AudioSamples {
  const place = getPlace(slug);
  const random = createRandom(MYSTICAL_PLACES.indexOf(place) + 60);
  const type = CREATURES.find((creature) => creature.slug === place.creatureSlug)?.creatureType ?? 'other';
  const { lines, mode, measure, room } = getSong(place);
  const output = createSilence(3.9);
  creatureSounds[type](output, random);
  const call = { notes: fitNotesToRhythm(lines[0]!, measure), mode, tonic: D4, beat: 0.1 };
  synthesizePluckedTune(output, random, 'lyre', call, 0.5, 0.7);
  synthesizeSustainedTune(output, random, pickRandom(random, ['kaval', 'gadulka']), call, 0.5, 0.3);
  mixSound(
    output,
    synthesizeBell('hand', random, getNoteFrequency(getMidiKeyNumber(mode, D4 + 24, 0)), 2),
    0.5 + call.notes.at(-1)!.beat * call.beat,
    0.3,
  );
  return addRoomEcho(output, room);
}

/** Length of the looped music that plays while a legend is read aloud. */
export const LEGEND_MUSIC_SECONDS = 60;

/** The music under the legend of a place, while the app reads the legend aloud. */
export function composeLegendMusic(slug: string): AudioSamples {
  const place = getPlace(slug);
  return synthesizeSong(getSong(place), LEGEND_MUSIC_SECONDS, MYSTICAL_PLACES.indexOf(place) + 200, true);
}
