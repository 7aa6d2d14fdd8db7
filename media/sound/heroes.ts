import { createRandom, hashToSeed } from '../draw/kit/random';
import { addRoomEcho } from './kit/room';
import { synthesizeTapanDrum } from './kit/percussion';
import { mixSound, createSilence, type AudioSamples } from './kit/samples';
import type { MusicalMode, WrittenNote } from './musicTheory';
import { synthesizeBagpipeDrone, synthesizeSustainedTune } from './playTunes';

interface HeroLine {
  words: string;
  mode: MusicalMode;
  woman?: boolean;
}

/** What each hero says when the player has found them. Instruments play these sentences, one note for each syllable. */
const heroLines: Readonly<Record<string, HeroLine>> = {
  asparuh: { words: 'Тук ще бъде България!', mode: 'dorian' },
  krum: { words: 'Един закон за всички: и за силния, и за слабия.', mode: 'dorian' },
  simeon: { words: 'Нека Преслав свети от книги така, както свети от злато.', mode: 'mixolydian' },
  samuil: { words: 'Докато дишам, България няма да коленичи.', mode: 'phrygian' },
  'asen-petar': { words: 'Камбаните бият! Търново е свободно!', mode: 'mixolydian' },
  kaloyan: { words: 'Аз съм Калоян. Пазя земята на дедите си.', mode: 'hijaz' },
  'ivan-asen': {
    words: 'Аз, Иван Асен, в Христа Бога верен цар и самодържец на българите.',
    mode: 'mixolydian',
  },
  'ivan-shishman': { words: 'Крепостта може да падне. Паметта – никога.', mode: 'minor' },
  paisiy: {
    words: 'Ти, българино, не се мами: знай своя род и език!',
    mode: 'phrygian',
  },
  rakovski: { words: 'Напред, юнаци! Балканът ни чака.', mode: 'minor' },
  levski: { words: 'Времето е в нас и ние сме във времето.', mode: 'minor' },
  botev: { words: 'Тоз, който падне в бой за свобода, той не умира!', mode: 'minor' },
  vazov: { words: 'Българийо, драга, мила, земя пълна с добрини!', mode: 'major' },
  stambolov: {
    words: 'Не щеме ний богатство, не щеме ний пари, а искаме свобода, човешки правдини.',
    mode: 'minor',
  },
  kableshkov: { words: 'Братя! Въстанието започна!', mode: 'hijaz' },
  rayna: { words: 'Аз уших знамето и аз ще го нося.', mode: 'minor', woman: true },
  kliment: {
    words: 'Ето буквите. Научи ги, и целият свят ще ти говори.',
    mode: 'dorian',
  },
  neofit: { words: 'Седни до мен. Днес ще се научим да четем.', mode: 'dorian' },
  konstantinov: { words: 'Още ли седите? Хайде на Черни връх!', mode: 'major' },
  jovkov: {
    words: 'Погледни Добруджа: там небето започва от житото.',
    mode: 'dorian',
  },
  benkovski: { words: 'На конете! Който обича България, след мене!', mode: 'hijaz' },
  volov: { words: 'Клетвата е дадена. Оборище ни чу.', mode: 'phrygian' },
  'zahari-stoyanov': { words: 'Записвам всичко, за да не го забравите.', mode: 'minor' },
};

const D4 = 62;

/** Turns a sentence into notes, one for each syllable. They fall within a word, as a voice does. */
function notesForSentence(words: string, seed: number): WrittenNote[] {
  const random = createRandom(seed);
  const notes: WrittenNote[] = [];
  let beat = 0;
  for (const word of words.split(/\s+/)) {
    const syllables = word.match(/[аеиоуъюя]/gi)?.length ?? 0;
    const top = 2 + Math.floor(random() * 4);
    for (let i = 0; i < syllables; i++) {
      const last = i === syllables - 1;
      notes.push({
        beat,
        beats: last ? 1.3 : 1,
        step: Math.max(0, top - i),
        strong: i === 0 && syllables > 1,
      });
      beat += last ? 1.6 : 1;
    }
    if (/[.!?:,]$/.test(word)) beat += 1.4;
  }
  const lastNote = notes.at(-1);
  if (lastNote) Object.assign(lastNote, { step: 0, beats: 4 });
  return notes;
}

export function composeHeroVoiceLine(slug: string): AudioSamples {
  const { words, mode, woman } = heroLines[slug] ?? {
    words: 'Добре дошъл, пътнико!',
    mode: 'minor' as const,
  };
  const random = createRandom(hashToSeed(slug));
  const notes = notesForSentence(words, hashToSeed(slug));
  const beat = 0.19;
  const speechSeconds = (notes.at(-1)!.beat + 4) * beat;
  const output = createSilence(speechSeconds + 1.4);
  mixSound(output, synthesizeBagpipeDrone(D4 - 12, speechSeconds + 1), 0, 0.12);
  mixSound(output, synthesizeTapanDrum(random, 0.8), speechSeconds + 0.05, 0.4);
  synthesizeSustainedTune(
    output,
    random,
    woman ? 'kaval' : 'gadulka',
    { notes, mode, tonic: D4, beat },
    0.02,
    0.6,
  );
  return addRoomEcho(output, 'chamber', 0.8);
}

const OATH =
  'Кълна се пред Бога и пред братята си: няма да издам тайната, няма да оставя другаря си и няма да сваля оръжието, докато България не стане свободна!';

/** The oath of Oborishte: one fiddle plays the words, and several play the answer. */
export function composeOborishteOath(): AudioSamples {
  const random = createRandom(1876);
  const notes = notesForSentence(OATH, 4);
  const beat = 0.21;
  const speechSeconds = (notes.at(-1)!.beat + 4) * beat;
  const start = 2.6;
  const output = createSilence(start + speechSeconds + 5.5);
  for (let at = 0; at < start + speechSeconds; at += 1.3)
    mixSound(output, synthesizeTapanDrum(random, 1, 70), at, at < start ? 0.5 : 0.24);
  mixSound(output, synthesizeBagpipeDrone(D4 - 12, start + speechSeconds + 4), 0, 0.12);
  synthesizeSustainedTune(
    output,
    random,
    'gadulka',
    { notes, mode: 'phrygian', tonic: D4 - 5, beat },
    start,
    0.7,
  );
  const answer = start + speechSeconds + 0.5;
  const all = notesForSentence('Кълнем се!', 1);
  for (const above of [0, 7, 12])
    synthesizeSustainedTune(
      output,
      random,
      'gadulka',
      { notes: all, mode: 'phrygian', tonic: D4 - 12 + above, beat: 0.3 },
      answer,
      0.5,
    );
  mixSound(output, synthesizeTapanDrum(random, 1, 58), answer, 1.2);
  mixSound(output, synthesizeTapanDrum(random, 1, 58), answer + 0.55, 1.2);
  return addRoomEcho(output, 'valley', 1.2);
}
