import { getCard, HERO_CARDS } from '@/data/cards/catalogue';
import { CARD_RARITY, type CardEra, type CardType } from '@/data/cards/vocabulary';
import { seeded, type Random } from '../draw/kit/random';
import { inRoom, type RoomName } from './kit/room';
import { bell, klepalo, tapan } from './kit/struck';
import { lay, pitch, silence, type Sound } from './kit/tape';
import { barsFor, beatsOf, keyOf, toMeasure, composer, type MeasureName, type ModeName } from './music';
import { drone, drummed, plucked, sung, type Tune } from './players';

type Player = (tape: Sound, random: Random, tune: Tune, at: number) => void;

/** The instruments and the room for each type of card. `low` moves the tune up by so many half tones. */
const players: Record<CardType, { play: Player; low: number; room: RoomName }> = {
  hero: {
    low: 12,
    room: 'square',
    play(tape, random, tune, at) {
      plucked(tape, random, 'tambura', tune, at, 0.65);
      lay(tape, tapan(random, 1), at, 0.9);
    },
  },
  ally: {
    low: 12,
    room: 'valley',
    play(tape, random, tune, at) {
      sung(tape, random, 'kaval', tune, at, 0.5);
      plucked(tape, random, 'lyre', { ...tune, tonic: tune.tonic - 12 }, at, 0.4);
    },
  },
  rival: {
    low: 0,
    room: 'square',
    play(tape, random, tune, at) {
      sung(tape, random, 'gadulka', tune, at, 0.5);
      plucked(tape, random, 'bass', { ...tune, tonic: tune.tonic - 12 }, at, 0.5);
      lay(tape, tapan(random, 1, 62), at, 1);
    },
  },
  strategist: {
    low: 0,
    room: 'chamber',
    play(tape, random, tune, at) {
      plucked(tape, random, 'bass', tune, at, 0.75);
      for (const { beat, strong } of tune.notes)
        lay(tape, klepalo(random, strong ? 0.7 : 0.3), at + beat * tune.beat, 0.4);
    },
  },
  enigma: {
    low: 12,
    room: 'cave',
    play(tape, random, tune, at) {
      plucked(tape, random, 'lyre', tune, at, 0.65);
      for (const { beat, step } of tune.notes.filter(({ strong }) => strong))
        lay(
          tape,
          bell('hand', random, pitch(keyOf(tune.mode, tune.tonic + 12, step)), 1.6),
          at + beat * tune.beat,
          0.2,
        );
    },
  },
  event: {
    low: 12,
    room: 'church',
    play(tape, random, tune, at) {
      lay(tape, bell('church', random, pitch(tune.tonic - 12), 3), at, 0.6);
      plucked(tape, random, 'tambura', tune, at, 0.5);
    },
  },
  artifact: {
    low: 24,
    room: 'chamber',
    play(tape, random, tune, at) {
      for (const { beat, step, strong } of tune.notes)
        lay(
          tape,
          bell('hand', random, pitch(keyOf(tune.mode, tune.tonic, step)), 1.5),
          at + beat * tune.beat,
          strong ? 0.5 : 0.35,
        );
      plucked(tape, random, 'lyre', { ...tune, tonic: tune.tonic - 24 }, at, 0.35);
    },
  },
};

const eras: Record<CardEra, { mode: ModeName; measure: MeasureName }> = {
  thracian: { mode: 'rhodope', measure: 'pravo' },
  first_kingdom: { mode: 'dorian', measure: 'rachenitsa' },
  second_kingdom: { mode: 'mixolydian', measure: 'chetvorno' },
  ottoman: { mode: 'hijaz', measure: 'grancharsko' },
  revival: { mode: 'minor', measure: 'daychovo' },
  liberation: { mode: 'phrygian', measure: 'paydushko' },
  modern: { mode: 'major', measure: 'krivo' },
};

/** Seconds from the start of the sound until the screen shows the rarity. The tune ends at this moment. */
const HOME = 0.9;

const tunes = new Map<string, Tune>();

/** Composes the tunes of all cards at once, so that no two are alike. */
function compose(): void {
  const write = composer();
  HERO_CARDS.forEach(({ id, era }, place) => {
    const { mode, measure } = eras[era];
    const steps = write(place, 7);
    const notes = toMeasure(steps, measure);
    const beats = beatsOf(measure) * barsFor(steps.length, measure);
    tunes.set(id, { notes, mode, tonic: 57 + ((place * 5) % 8), beat: HOME / beats });
  });
}

export function cardTune(cardId: string): Tune {
  if (!tunes.size) compose();
  return tunes.get(cardId) ?? tunes.values().next().value!;
}

export function cardSound(cardId: string): Sound {
  const { type, rarity, era } = getCard(cardId) ?? HERO_CARDS[0]!;
  const { stars } = CARD_RARITY[rarity];
  const random = seeded(HERO_CARDS.findIndex(({ id }) => id === cardId) + 900);
  const { play, low, room } = players[type];
  const written = cardTune(cardId);
  const tune = { ...written, tonic: written.tonic + low };
  const tape = silence(2.4 + stars * 0.35);
  play(tape, random, tune, 0);

  // rarer cards are played by more instruments
  const home = pitch(written.tonic + 12);
  lay(tape, bell('hand', random, home * 2, 1 + stars * 0.2), HOME, 0.18 + stars * 0.03);
  if (stars >= 3) drummed(tape, random, eras[era].measure, 1, tune.beat, 0, 0.45);
  if (stars >= 4) {
    lay(tape, tapan(random, 1), HOME, 0.8);
    plucked(
      tape,
      random,
      'tambura',
      { ...written, notes: [{ beat: 0, beats: 2, step: 0, strong: true }] },
      HOME,
      0.5,
    );
  }
  if (stars >= 5) {
    lay(tape, bell('church', random, home, 2.8), HOME, 0.5);
    const answer = written.notes
      .slice(-3)
      .map((note, i) => ({ ...note, beat: i * 2, beats: i === 2 ? 5 : 2 }));
    sung(
      tape,
      random,
      'kaval',
      { ...written, tonic: written.tonic + 12, notes: answer, beat: 0.11 },
      HOME + 0.1,
      0.28,
    );
  }
  if (stars >= 6) lay(tape, drone(written.tonic - 12, 3), 0, 0.18);
  return inRoom(tape, room);
}
