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
const calls = [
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
const KEYS = [0, 3, -2] as const;

/** What sounds together with the stamp. */
type Blow = (random: Random, key: number) => Sound;

interface Place {
  strings: StringName;
  room: RoomName;
  blow: Blow;
}

const places: Record<SiteCategory, Place> = {
  museum: {
    strings: 'tambura',
    room: 'chamber',
    blow: (random, key) => bell('hand', random, pitch(key + 24), 1.3),
  },
  church: {
    strings: 'lyre',
    room: 'church',
    blow: (random, key) => bell('church', random, pitch(key), 2.6),
  },
  monument: {
    strings: 'tambura',
    room: 'square',
    blow: (random, key) => {
      const salute = bell('church', random, pitch(key + 12), 1.6);
      lay(salute, tapan(random, 1), 0, 0.9);
      return lay(salute, tapan(random, 0.5), 0.14, 0.6);
    },
  },
  nature: {
    strings: 'lyre',
    room: 'valley',
    blow: (random, key) => {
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
    blow: (random, key) => {
      const gate = pluck('bass', random, pitch(key - 12), 1);
      lay(gate, tapan(random, 1, 52), 0, 1.1);
      return lay(gate, tapan(random, 1, 58), 0.17, 0.8);
    },
  },
  historic_house: {
    strings: 'tambura',
    room: 'chamber',
    blow: (random, key) => bell('sheep', random, pitch(key + 12), 0.6),
  },
  other: {
    strings: 'tambura',
    room: 'square',
    blow: (random, key) => bell('hand', random, pitch(key + 19), 1),
  },
};

const monastery: Blow = (random, key) => {
  const call = bell('church', random, pitch(key), 2.6);
  [0, 0.19, 0.38, 0.475].forEach((at, i) => lay(call, klepalo(random, i === 3 ? 0.5 : 0.8), at, 0.45));
  return call;
};

function placeOf({ name, category }: NTOSite): Place {
  if (/манастир/i.test(name)) return { ...places[category], blow: monastery };
  if (/пещера/i.test(name)) return { ...places[category], room: 'cave' };
  return places[category];
}

/** The tune of a site. Sites of one region share a mode and a rhythm, and each has a tune of its own. */
export function siteTune(site: NTOSite): Tune {
  const name = traditionOf(site.region);
  const { mode, measure, tonic, beat } = traditions[name];
  const place = NTO_100.filter(({ region }) => traditionOf(region) === name).indexOf(site);
  const call = calls[place % calls.length]!;
  const key = KEYS[Math.floor(place / calls.length) % KEYS.length]!;
  // a tune lasts about a second, however many bars it has
  const tempo = barsFor(call.length, measure) > 1 ? 0.72 : 1;
  return { notes: toMeasure(call, measure), mode, tonic: tonic + key, beat: beat * tempo };
}

/** The sound of a site's stamp: the stamp on paper, a bell or drum, and the tune of the site. */
export function siteStamp(siteId: number): Sound {
  const site = siteById(siteId) ?? NTO_100[0]!;
  const random = seeded(siteId * 31);
  const { strings, room, blow } = placeOf(site);
  const { measure, voice } = traditions[traditionOf(site.region)];
  const tune = siteTune(site);

  const lasts = beatsOf(measure) * barsFor(tune.notes.length, measure) * tune.beat;
  const tape = silence(lasts + 1.75);
  lay(tape, seal(random, 0.8), 0, 0.9);
  lay(tape, blow(random, tune.tonic), 0, 0.7);
  const start = 0.2;
  plucked(
    tape,
    random,
    strings,
    { ...tune, tonic: strings === 'bass' ? tune.tonic : tune.tonic + 12 },
    start,
    0.8,
  );
  // the instrument of the region holds the last note
  const home = tune.notes.at(-1)!;
  const held: Tune = { ...tune, notes: [{ ...home, beat: 0, beats: 0.65 / tune.beat }] };
  sung(tape, random, voice, held, start + home.beat * tune.beat, 0.22);
  lay(tape, tapan(random, 0.7), start + home.beat * tune.beat, 0.5);
  lay(
    tape,
    bell('hand', random, pitch(keyOf(tune.mode, tune.tonic + 24, home.step)), 1),
    start + lasts,
    0.22,
  );
  return inRoom(tape, room);
}
