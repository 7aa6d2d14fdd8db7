import { NTO_100, getSiteById, type NTOSite, type SiteCategory } from '../../src/data/sites';
import { randomBetween, createRandom, type Random } from '../draw/kit/random';
import { synthesizePluckedString, type StringInstrument } from './kit/strings';
import { addRoomEcho, type RoomName } from './kit/room';
import {
  synthesizeBell,
  synthesizeKlepaloBoard,
  synthesizeStampImpact,
  synthesizeTapanDrum,
} from './kit/percussion';
import { mixSound, getNoteFrequency, createSilence, type AudioSamples } from './kit/samples';
import { countBarsForNotes, countBeatsPerBar, getMidiKeyNumber, fitNotesToRhythm } from './musicTheory';
import { synthesizePluckedTune, synthesizeSustainedTune, type Tune } from './playTunes';
import { getMusicRegion, regionalMusicStyles } from './regionalMusicStyles';

/** Short tunes, as steps of a mode. */
const shortTunes = [
  [0, 1, 2, 4, 2, 1, 0],
  [4, 3, 2, 1, 2, 1, 0],
  [0, 2, 4, 5, 4, 2, 0],
  [2, 1, 0, 2, 3, 4, 4],
  [4, 4, 5, 4, 2, 1, 0],
  [0, 0, 4, 3, 2, 1, 0],
  [2, 3, 4, 2, 1, 2, 0],
  [0, 4, 3, 4, 2, 1, 0],
  [4, 2, 3, 1, 2, 0, 0],
  [0, 1, 0, 2, 4, 5, 4],
  [5, 4, 2, 4, 3, 1, 0],
  [0, 2, 1, 3, 2, 4, 4],
  [2, 4, 2, 1, 0, 1, 0],
  [4, 5, 7, 5, 4, 2, 4],
  [1, 2, 0, 4, 2, 1, 0],
  [0, -1, 0, 2, 3, 1, 0],
  [7, 5, 4, 5, 4, 2, 0],
  [4, 0, 1, 2, 3, 2, 4],
  [2, 2, 1, 0, 4, 2, 0],
  [0, 4, 5, 7, 5, 4, 4],
] as const;

/** When a region has more sites than there are tunes, they repeat in another key, moved by these half tones. */
const KEY_SHIFTS = [0, 3, -2] as const;

/** Creates the bell, drum or other sound that plays together with the impact of the stamp. */
type StampAccent = (random: Random, key: number) => AudioSamples;

interface SiteSound {
  strings: StringInstrument;
  room: RoomName;
  accent: StampAccent;
}

const soundsByCategory: Record<SiteCategory, SiteSound> = {
  museum: {
    strings: 'tambura',
    room: 'chamber',
    accent: (random, key) => synthesizeBell('hand', random, getNoteFrequency(key + 24), 1.3),
  },
  church: {
    strings: 'lyre',
    room: 'church',
    accent: (random, key) => synthesizeBell('church', random, getNoteFrequency(key), 2.6),
  },
  monument: {
    strings: 'tambura',
    room: 'square',
    accent: (random, key) => {
      const salute = synthesizeBell('church', random, getNoteFrequency(key + 12), 1.6);
      mixSound(salute, synthesizeTapanDrum(random, 1), 0, 0.9);
      return mixSound(salute, synthesizeTapanDrum(random, 0.5), 0.14, 0.6);
    },
  },
  nature: {
    strings: 'lyre',
    room: 'valley',
    accent: (random, key) => {
      const flock = createSilence(1.6);
      [12, 19, 16, 24].forEach((above, i) =>
        mixSound(
          flock,
          synthesizeBell('sheep', random, getNoteFrequency(key + above), randomBetween(random, 0.4, 0.9)),
          i * 0.11,
          0.5,
        ),
      );
      return flock;
    },
  },
  fortress: {
    strings: 'bass',
    room: 'square',
    accent: (random, key) => {
      const gate = synthesizePluckedString('bass', random, getNoteFrequency(key - 12), 1);
      mixSound(gate, synthesizeTapanDrum(random, 1, 52), 0, 1.1);
      return mixSound(gate, synthesizeTapanDrum(random, 1, 58), 0.17, 0.8);
    },
  },
  historic_house: {
    strings: 'tambura',
    room: 'chamber',
    accent: (random, key) => synthesizeBell('sheep', random, getNoteFrequency(key + 12), 0.6),
  },
  other: {
    strings: 'tambura',
    room: 'square',
    accent: (random, key) => synthesizeBell('hand', random, getNoteFrequency(key + 19), 1),
  },
};

const monasteryAccent: StampAccent = (random, key) => {
  const call = synthesizeBell('church', random, getNoteFrequency(key), 2.6);
  [0, 0.19, 0.38, 0.475].forEach((at, i) =>
    mixSound(call, synthesizeKlepaloBoard(random, i === 3 ? 0.5 : 0.8), at, 0.45),
  );
  return call;
};

function getSiteSound({ name, category }: NTOSite): SiteSound {
  if (/манастир/i.test(name)) return { ...soundsByCategory[category], accent: monasteryAccent };
  if (/пещера/i.test(name)) return { ...soundsByCategory[category], room: 'cave' };
  return soundsByCategory[category];
}

/** The tune of a site. Sites of one region share a mode and a rhythm, and each has a tune of its own. */
export function getSiteTune(site: NTOSite): Tune {
  const name = getMusicRegion(site.region);
  const { mode, measure, tonic, beat } = regionalMusicStyles[name];
  const index = NTO_100.filter(({ region }) => getMusicRegion(region) === name).indexOf(site);
  const call = shortTunes[index % shortTunes.length]!;
  const key = KEY_SHIFTS[Math.floor(index / shortTunes.length) % KEY_SHIFTS.length]!;
  // a tune lasts about a second, however many bars it has
  const tempo = countBarsForNotes(call.length, measure) > 1 ? 0.72 : 1;
  return { notes: fitNotesToRhythm(call, measure), mode, tonic: tonic + key, beat: beat * tempo };
}

/** The sound of a site's stamp: the stamp on paper, a bell or drum, and the tune of the site. */
export function composeSiteStampSound(siteId: number): AudioSamples {
  const site = getSiteById(siteId) ?? NTO_100[0]!;
  const random = createRandom(siteId * 31);
  const { strings, room, accent } = getSiteSound(site);
  const { measure, voice } = regionalMusicStyles[getMusicRegion(site.region)];
  const tune = getSiteTune(site);

  const lasts = countBeatsPerBar(measure) * countBarsForNotes(tune.notes.length, measure) * tune.beat;
  const output = createSilence(lasts + 1.75);
  mixSound(output, synthesizeStampImpact(random, 0.8), 0, 0.9);
  mixSound(output, accent(random, tune.tonic), 0, 0.7);
  const start = 0.2;
  synthesizePluckedTune(
    output,
    random,
    strings,
    { ...tune, tonic: strings === 'bass' ? tune.tonic : tune.tonic + 12 },
    start,
    0.8,
  );
  // the instrument of the region holds the last note
  const lastNote = tune.notes.at(-1)!;
  const held: Tune = { ...tune, notes: [{ ...lastNote, beat: 0, beats: 0.65 / tune.beat }] };
  synthesizeSustainedTune(output, random, voice, held, start + lastNote.beat * tune.beat, 0.22);
  mixSound(output, synthesizeTapanDrum(random, 0.7), start + lastNote.beat * tune.beat, 0.5);
  mixSound(
    output,
    synthesizeBell(
      'hand',
      random,
      getNoteFrequency(getMidiKeyNumber(tune.mode, tune.tonic + 24, lastNote.step)),
      1,
    ),
    start + lasts,
    0.22,
  );
  return addRoomEcho(output, room);
}
