import { OF_A_PLACE, PEOPLE, POINTERS, SORTS, WISHES } from '@/data/guide/wishes';
import type { NTOSite } from '@/data/sites';

import { named, placeOf } from './names';
import type { Voice } from './voice';
import { alike, holds, isIn, plain, vocabulary, wordsOf } from './words';

export type Question = ReturnType<typeof understand>;

const keysOf = <Key extends string>(table: Readonly<Record<Key, unknown>>) => Object.keys(table) as Key[];

const rows = [
  ...Object.values(WISHES).map(({ words }) => words),
  ...Object.values(SORTS),
  ...Object.values(POINTERS),
];

/** Whether a text has a word of a row, in Bulgarian or in the language of the screen. */
export const speaksOf = (text: string, row: string, { locale, say }: Voice): boolean =>
  [row, say(row)].some((words) => holds(plain(text, locale), words, locale));

/** What a typed question means, by the words of the screen's language and by Bulgarian ones. */
export function understand(question: string, voice: Voice) {
  const { locale, say } = voice;
  const known = vocabulary(rows, voice);
  const heard = plain(question, locale);
  const names = named(wordsOf(heard), voice, known);
  const isClear = (word: string) => !!names[0]?.words.includes(word) || isIn(word, known);
  // "Ресторнат" is a slip of the finger, and an ending may follow.
  const mend = (word: string) =>
    [...known].find((right) => right.length > 4 && alike(word.slice(0, right.length), right) > 0.85);
  const asked = heard.replace(/\p{L}{5,}/gu, (word) => (isClear(word) ? word : (mend(word) ?? word)));
  const has = (row: string, text = asked) => speaksOf(text, row, voice);
  // The words of the screen's language count first.
  const [said] = [say, String].flatMap(
    (speak) =>
      keysOf(WISHES).find((one) => one !== 'small' && holds(asked, speak(WISHES[one].words), locale)) ?? [],
  );
  // Who can't find a wallet has time, who can't find a child has none.
  const wish = said === 'lost' && has(PEOPLE) ? 'danger' : said;
  const sorts = Object.values(SORTS).filter((row) => has(row));
  const isOfSort = ({ name }: NTOSite) =>
    sorts.some((row) => holds(plain(name.split(' – ')[0]!, 'bg'), row, 'bg'));
  // Levski has no opening hours, his museum has.
  const places = OF_A_PLACE.has(wish) ? names.filter(({ subject }) => placeOf(subject)) : [];
  const [first, ...others] = places.length ? places : names;
  const fits = ({ subject }: (typeof names)[number]) => subject.kind === 'site' && isOfSort(subject.record);
  return {
    wish,
    /** What it names. */
    subject: ((first?.subject.kind === 'site' && !fits(first) && others.find(fits)) || first)?.subject,
    /** From where to there, when it names two places. */
    start: places.find(({ words }) => !words.includes(first!.words[0]!))?.subject,
    /** Which kind of sites it asks for: all monasteries, all caves. */
    sort: sorts.length ? isOfSort : undefined,
    /** "There", "the second one". */
    pointer: keysOf(POINTERS).find((pointer) => has(POINTERS[pointer])),
    /** The words by which to look for an answer in what is written about the subject. */
    telling: wordsOf(asked).filter(
      (word) =>
        !names[0]?.words.includes(word) &&
        ![WISHES.small.words, WISHES.about.words, ...sorts].some((row) => has(row, word)),
    ),
    /** Every word of it, but the shortest, makes sense to the guide. */
    isClear: wordsOf(asked).every((word) => word.length < 3 || /\d/.test(word) || isClear(word)),
  };
}
