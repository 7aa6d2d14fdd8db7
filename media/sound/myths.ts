import { CREATURES, type CreatureType } from '@/data/myths/creatures';
import { MYSTICAL_PLACES, type MysticalPlace } from '@/data/myths/places';
import { between, pick, seeded, times, type Random } from '../draw/kit/random';
import { blown, type Tone } from './kit/blown';
import { inRoom } from './kit/room';
import { bell, klepalo, puff, tapan } from './kit/struck';
import { lay, pitch, silence, type Sound } from './kit/tape';
import { composer, keyOf, toMeasure, type MeasureName, type ModeName } from './music';
import { drone, plucked, sung } from './players';
import { play, type Song } from './songs';

/** The key of all myth sounds. It is the same for all, because two of them always play together. */
const D4 = 62;

/** The stamp sound that all mythical places share. The sound of the place plays over it. */
export function mythSeal(): Sound {
  const random = seeded(13);
  const output = silence(4.2);
  lay(output, tapan(random, 1, 50), 0, 0.8);
  lay(output, bell('church', random, pitch(D4), 4), 0, 0.8);
  lay(output, drone(D4 - 24, 3.6), 0.05, 0.12);
  lay(output, drone(D4 - 17, 3.2), 0.25, 0.07);
  return inRoom(output, 'cave');
}

type CreatureSound = (output: Sound, random: Random) => void;

const addMelody = (output: Sound, voice: 'kaval' | 'gaida' | 'gadulka', tones: Tone[], gain: number) =>
  lay(output, blown(voice, tones, 1.6), 0, gain);

/** A short sound for each type of creature. */
const creatureSounds: Record<CreatureType, CreatureSound> = {
  /** Three slow beats of wings. */
  zmey: (output, random) => [0, 0.3, 0.6].forEach((at) => lay(output, puff(random, 0.34, 320, 0.8), at, 1.6)),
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
    times(7, (i) =>
      lay(
        output,
        bell('sheep', random, pitch(D4 + between(random, 5, 20)), 0.4),
        i * between(random, 0.06, 0.12),
        0.35,
      ),
    ),
  talasam: (output, random) => [0, 0.24, 0.42].forEach((at) => lay(output, klepalo(random, 0.8), at, 0.5)),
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
    times(5, (i) => lay(output, bell('hand', random, pitch(D4 + 36 - i * 3), 1.2), i * 0.08, 0.2)),
  other: (output, random) => lay(output, puff(random, 1.1, 900, 0.6), 0, 0.9),
};

const songModes: readonly ModeName[] = ['hijaz', 'minor', 'phrygian', 'dorian', 'rhodope'];
const songMeasures: readonly MeasureName[] = ['rachenitsa', 'chetvorno', 'pravo', 'grancharsko'];
const songInstruments = ['kaval', 'gadulka', 'gaida'] as const;

const songs: Song[] = [];

/** The song of a place has three lines of its own. The stamp plays the first; all of them play under the legend. */
function getSong(place: MysticalPlace): Song {
  if (!songs.length) {
    const write = composer();
    MYSTICAL_PLACES.forEach(({ region, nameBg }, index) => {
      const [call, second, last] = times(3, (i) => write(index * 3 + i, 7)) as [number[], number[], number[]];
      songs.push({
        mode: region === 'Родопи' ? 'rhodope' : songModes[index % songModes.length]!,
        measure: songMeasures[Math.floor(index / 5) % songMeasures.length]!,
        tonic: D4 - 5,
        beat: 0.19,
        lines: [call, [...call.slice(0, -1), 4], second, last],
        strings: 'lyre',
        voices: times(3, (i) => songInstruments[(i + index) % songInstruments.length]!),
        drum: false,
        room: /пещера|дупка|гърло|прохода/i.test(nameBg) ? 'cave' : 'valley',
      });
    });
  }
  return songs[MYSTICAL_PLACES.indexOf(place)]!;
}

const getPlace = (slug: string) =>
  MYSTICAL_PLACES.find((place) => place.slug === slug) ?? MYSTICAL_PLACES[0]!;

export function mythStamp(slug: string): Sound {
  const place = getPlace(slug);
  const random = seeded(MYSTICAL_PLACES.indexOf(place) + 60);
  const type = CREATURES.find((creature) => creature.slug === place.creatureSlug)?.creatureType ?? 'other';
  const { lines, mode, measure, room } = getSong(place);
  const output = silence(3.9);
  creatureSounds[type](output, random);
  const call = { notes: toMeasure(lines[0]!, measure), mode, tonic: D4, beat: 0.1 };
  plucked(output, random, 'lyre', call, 0.5, 0.7);
  sung(output, random, pick(random, ['kaval', 'gadulka']), call, 0.5, 0.3);
  lay(
    output,
    bell('hand', random, pitch(keyOf(mode, D4 + 24, 0)), 2),
    0.5 + call.notes.at(-1)!.beat * call.beat,
    0.3,
  );
  return inRoom(output, room);
}

/** Length of the loop in seconds. */
export const NARRATION = 60;

/** The music under the legend of a place, while the app reads the legend aloud. */
export function narration(slug: string): Sound {
  const place = getPlace(slug);
  return play(getSong(place), NARRATION, MYSTICAL_PLACES.indexOf(place) + 200, true);
}
