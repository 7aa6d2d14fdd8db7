import { NTO_100, siteById, type NTOSite, type SiteCategory } from '../../src/data/sites';
import { between, seeded, type Random } from '../draw/kit/random';
import { pluck, type StringName } from './kit/plucked';
import { inRoom, type RoomName } from './kit/room';
import { bell, klepalo, seal, tapan } from './kit/struck';
import { lay, pitch, silence, type Sound } from './kit/tape';
import { barsFor, beatsOf, keyOf, toMeasure } from './music';
import { plucked, sung, type Tune } from './players';
import { traditionOf, traditions } from './traditions';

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

/** What sounds together with the stamp. */
type StampAccent = (random: Random, key: number) => Sound;

interface SiteSound {
  strings: StringName;
  room: RoomName;
  accent: StampAccent;
}

const soundsByCategory: Record<SiteCategory, SiteSound> = {
  museum: {
    strings: 'tambura',
    room: 'chamber',
    accent: (random, key) => bell('hand', random, pitch(key + 24), 1.3),
  },
  church: {
    strings: 'lyre',
    room: 'church',
    accent: (random, key) => bell('church', random, pitch(key), 2.6),
  },
  monument: {
    strings: 'tambura',
    room: 'square',
    accent: (random, key) => {
      const salute = bell('church', random, pitch(key + 12), 1.6);
      lay(salute, tapan(random, 1), 0, 0.9);
      return lay(salute, tapan(random, 0.5), 0.14, 0.6);
    },
  },
  nature: {
    strings: 'lyre',
    room: 'valley',
    accent: (random, key) => {
      const flock = silence(1.6);
      [12, 19, 16, 24].forEach((above, i) =>
        lay(flock, bell('sheep', random, pitch(key + above), between(random, 0.4, 0.9)), i * 0.11, 0.5),
      );
      return flock;
    },
  },
  fortress: {
    strings: 'bass',
    room: 'square',
    accent: (random, key) => {
      const gate = pluck('bass', random, pitch(key - 12), 1);
      lay(gate, tapan(random, 1, 52), 0, 1.1);
      return lay(gate, tapan(random, 1, 58), 0.17, 0.8);
    },
  },
  historic_house: {
    strings: 'tambura',
    room: 'chamber',
    accent: (random, key) => bell('sheep', random, pitch(key + 12), 0.6),
  },
  other: {
    strings: 'tambura',
    room: 'square',
    accent: (random, key) => bell('hand', random, pitch(key + 19), 1),
  },
};

const monasteryAccent: StampAccent = (random, key) => {
  const call = bell('church', random, pitch(key), 2.6);
  [0, 0.19, 0.38, 0.475].forEach((at, i) => lay(call, klepalo(random, i === 3 ? 0.5 : 0.8), at, 0.45));
  return call;
};

function getSiteSound({ name, category }: NTOSite): SiteSound {
  if (/манастир/i.test(name)) return { ...soundsByCategory[category], accent: monasteryAccent };
  if (/пещера/i.test(name)) return { ...soundsByCategory[category], room: 'cave' };
  return soundsByCategory[category];
}

/** The tune of a site. Sites of one region share a mode and a rhythm, and each has a tune of its own. */
export function siteTune(site: NTOSite): Tune {
  const name = traditionOf(site.region);
  const { mode, measure, tonic, beat } = traditions[name];
  const index = NTO_100.filter(({ region }) => traditionOf(region) === name).indexOf(site);
  const call = shortTunes[index % shortTunes.length]!;
  const key = KEY_SHIFTS[Math.floor(index / shortTunes.length) % KEY_SHIFTS.length]!;
  // a tune lasts about a second, however many bars it has
  const tempo = barsFor(call.length, measure) > 1 ? 0.72 : 1;
  return { notes: toMeasure(call, measure), mode, tonic: tonic + key, beat: beat * tempo };
}

/** The sound of a site's stamp: the stamp on paper, a bell or drum, and the tune of the site. */
export function siteStamp(siteId: number): Sound {
  const site = siteById(siteId) ?? NTO_100[0]!;
  const random = seeded(siteId * 31);
  const { strings, room, accent } = getSiteSound(site);
  const { measure, voice } = traditions[traditionOf(site.region)];
  const tune = siteTune(site);

  const lasts = beatsOf(measure) * barsFor(tune.notes.length, measure) * tune.beat;
  const output = silence(lasts + 1.75);
  lay(output, seal(random, 0.8), 0, 0.9);
  lay(output, accent(random, tune.tonic), 0, 0.7);
  const start = 0.2;
  plucked(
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
  sung(output, random, voice, held, start + lastNote.beat * tune.beat, 0.22);
  lay(output, tapan(random, 0.7), start + lastNote.beat * tune.beat, 0.5);
  lay(
    output,
    bell('hand', random, pitch(keyOf(tune.mode, tune.tonic + 24, lastNote.step)), 1),
    start + lasts,
    0.22,
  );
  return inRoom(output, room);
}
