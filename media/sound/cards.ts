import { getCard, HERO_CARDS } from '@/data/cards/catalogue';
import { CARD_RARITY, type CardEra, type CardType } from '@/data/cards/cardAttributes';
import { createRandom, type Random } from '../draw/kit/random';
import { addRoomEcho, type RoomName } from './kit/room';
import { synthesizeBell, synthesizeKlepaloBoard, synthesizeTapanDrum } from './kit/percussion';
import { mixSound, getNoteFrequency, createSilence, type AudioSamples } from './kit/samples';
import {
  countBarsForNotes,
  countBeatsPerBar,
  getMidiKeyNumber,
  fitNotesToRhythm,
  createTuneGenerator,
  type DanceRhythm,
  type MusicalMode,
} from './musicTheory';
import {
  synthesizeBagpipeDrone,
  synthesizeDrumRhythm,
  synthesizePluckedTune,
  synthesizeSustainedTune,
  type Tune,
} from './playTunes';

type PlayTune = (output: AudioSamples, random: Random, tune: Tune, at: number) => void;

/** The instruments and the room for each type of card. `low` moves the tune up by so many half tones. */
const cardInstruments: Record<CardType, { play: PlayTune; low: number; room: RoomName }> = {
  hero: {
    low: 12,
    room: 'square',
    play(output, random, tune, at) {
      synthesizePluckedTune(output, random, 'tambura', tune, at, 0.65);
      mixSound(output, synthesizeTapanDrum(random, 1), at, 0.9);
    },
  },
  ally: {
    low: 12,
    room: 'valley',
    play(output, random, tune, at) {
      synthesizeSustainedTune(output, random, 'kaval', tune, at, 0.5);
      synthesizePluckedTune(output, random, 'lyre', { ...tune, tonic: tune.tonic - 12 }, at, 0.4);
    },
  },
  rival: {
    low: 0,
    room: 'square',
    play(output, random, tune, at) {
      synthesizeSustainedTune(output, random, 'gadulka', tune, at, 0.5);
      synthesizePluckedTune(output, random, 'bass', { ...tune, tonic: tune.tonic - 12 }, at, 0.5);
      mixSound(output, synthesizeTapanDrum(random, 1, 62), at, 1);
    },
  },
  strategist: {
    low: 0,
    room: 'chamber',
    play(output, random, tune, at) {
      synthesizePluckedTune(output, random, 'bass', tune, at, 0.75);
      for (const { beat, strong } of tune.notes)
        mixSound(output, synthesizeKlepaloBoard(random, strong ? 0.7 : 0.3), at + beat * tune.beat, 0.4);
    },
  },
  enigma: {
    low: 12,
    room: 'cave',
    play(output, random, tune, at) {
      synthesizePluckedTune(output, random, 'lyre', tune, at, 0.65);
      for (const { beat, step } of tune.notes.filter(({ strong }) => strong))
        mixSound(
          output,
          synthesizeBell(
            'hand',
            random,
            getNoteFrequency(getMidiKeyNumber(tune.mode, tune.tonic + 12, step)),
            1.6,
          ),
          at + beat * tune.beat,
          0.2,
        );
    },
  },
  event: {
    low: 12,
    room: 'church',
    play(output, random, tune, at) {
      mixSound(output, synthesizeBell('church', random, getNoteFrequency(tune.tonic - 12), 3), at, 0.6);
      synthesizePluckedTune(output, random, 'tambura', tune, at, 0.5);
    },
  },
  artifact: {
    low: 24,
    room: 'chamber',
    play(output, random, tune, at) {
      for (const { beat, step, strong } of tune.notes)
        mixSound(
          output,
          synthesizeBell(
            'hand',
            random,
            getNoteFrequency(getMidiKeyNumber(tune.mode, tune.tonic, step)),
            1.5,
          ),
          at + beat * tune.beat,
          strong ? 0.5 : 0.35,
        );
      synthesizePluckedTune(output, random, 'lyre', { ...tune, tonic: tune.tonic - 24 }, at, 0.35);
    },
  },
};

const eraMusic: Record<CardEra, { mode: MusicalMode; measure: DanceRhythm }> = {
  thracian: { mode: 'rhodope', measure: 'pravo' },
  first_kingdom: { mode: 'dorian', measure: 'rachenitsa' },
  second_kingdom: { mode: 'mixolydian', measure: 'chetvorno' },
  ottoman: { mode: 'hijaz', measure: 'grancharsko' },
  revival: { mode: 'minor', measure: 'daychovo' },
  liberation: { mode: 'phrygian', measure: 'paydushko' },
  modern: { mode: 'major', measure: 'krivo' },
};

/** Seconds from the start of the sound until the screen shows the rarity. The tune ends at this moment. */
const REVEAL_SECONDS = 0.9;

const tunes = new Map<string, Tune>();

/** Composes the tunes of all cards at once, so that no two are alike. */
function composeTunes(): void {
  const write = createTuneGenerator();
  HERO_CARDS.forEach(({ id, era }, index) => {
    const { mode, measure } = eraMusic[era];
    const steps = write(index, 7);
    const notes = fitNotesToRhythm(steps, measure);
    const beats = countBeatsPerBar(measure) * countBarsForNotes(steps.length, measure);
    tunes.set(id, { notes, mode, tonic: 57 + ((index * 5) % 8), beat: REVEAL_SECONDS / beats });
  });
}

export function getCardTune(cardId: string): Tune {
  if (!tunes.size) composeTunes();
  return tunes.get(cardId) ?? tunes.values().next().value!;
}

export function composeCardSound(cardId: string): AudioSamples {
  const { type, rarity, era } = getCard(cardId) ?? HERO_CARDS[0]!;
  const { stars } = CARD_RARITY[rarity];
  const random = createRandom(HERO_CARDS.findIndex(({ id }) => id === cardId) + 900);
  const { play, low, room } = cardInstruments[type];
  const written = getCardTune(cardId);
  const tune = { ...written, tonic: written.tonic + low };
  const output = createSilence(2.4 + stars * 0.35);
  play(output, random, tune, 0);

  // rarer cards are played by more instruments
  const tonicPitch = getNoteFrequency(written.tonic + 12);
  mixSound(
    output,
    synthesizeBell('hand', random, tonicPitch * 2, 1 + stars * 0.2),
    REVEAL_SECONDS,
    0.18 + stars * 0.03,
  );
  if (stars >= 3) synthesizeDrumRhythm(output, random, eraMusic[era].measure, 1, tune.beat, 0, 0.45);
  if (stars >= 4) {
    mixSound(output, synthesizeTapanDrum(random, 1), REVEAL_SECONDS, 0.8);
    synthesizePluckedTune(
      output,
      random,
      'tambura',
      { ...written, notes: [{ beat: 0, beats: 2, step: 0, strong: true }] },
      REVEAL_SECONDS,
      0.5,
    );
  }
  if (stars >= 5) {
    mixSound(output, synthesizeBell('church', random, tonicPitch, 2.8), REVEAL_SECONDS, 0.5);
    const answer = written.notes
      .slice(-3)
      .map((note, i) => ({ ...note, beat: i * 2, beats: i === 2 ? 5 : 2 }));
    synthesizeSustainedTune(
      output,
      random,
      'kaval',
      { ...written, tonic: written.tonic + 12, notes: answer, beat: 0.11 },
      REVEAL_SECONDS + 0.1,
      0.28,
    );
  }
  if (stars >= 6) mixSound(output, synthesizeBagpipeDrone(written.tonic - 12, 3), 0, 0.18);
  return addRoomEcho(output, room);
}
