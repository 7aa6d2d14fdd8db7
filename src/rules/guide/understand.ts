import { HOURS, MANY, OF_A_PLACE, OF_ONE, PAST, PEOPLE, POINTERS, SORTS, WISHES } from '@/data/guide/wishes';
import type { NTOSite } from '@/data/sites';

import { named, placeOf } from './names';
import type { Voice } from './voice';
import { holds, isIn, isSlip, plain, vocabulary, without, wordsOf } from './words';

export type Question = ReturnType<typeof understand>;

const keysOf = <Key extends string>(table: Readonly<Record<Key, unknown>>) => Object.keys(table) as Key[];

const rows = [
  ...Object.values(WISHES).map(({ words }) => words),
  ...Object.values(SORTS),
  ...Object.values(POINTERS),
  ...Object.values(HOURS),
  ...Object.values(PAST),
  PEOPLE,
  MANY,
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
    [...known].find(
      (right) =>
        right.length > 4 &&
        (right.endsWith(' ')
          ? isSlip(word, right.trim())
          : word.length < right.length + 4 &&
            [0, 1, -1].some((more) => isSlip(word.slice(0, right.length + more), right))),
    );
  const asked = heard.replace(/[\p{L}\d]{5,}/gu, (word) =>
    isClear(word) ? word : (mend(word)?.trim() ?? word),
  );
  const has = (row: string, text = asked) => speaksOf(text, row, voice);
  // Who asks when a fortress fell is in no danger.
  const isPast = has(PAST.asks) && !has(PAST.us) && !has(PEOPLE);
  const urgent = isPast
    ? [String, say].reduce((text, speak) => without(text, speak(PAST.harm), locale), asked)
    : asked;
  // The words of the screen's language count first.
  const [said] = [say, String].flatMap(
    (speak) =>
      keysOf(WISHES).find(
        (one) =>
          one !== 'small' &&
          holds(one === 'sos' || one === 'danger' ? urgent : asked, speak(WISHES[one].words), locale),
      ) ?? [],
  );
  // Who can't find a wallet has time, who can't find a child has none. Nor has whose grandmother fell.
  const isHurt = has(PEOPLE) && (said === 'lost' || (!isPast && has(PAST.harm)));
  const wish = isHurt ? 'danger' : said;
  const sorts = Object.values(SORTS).filter((row) => has(row));
  const isOfSort = ({ name }: NTOSite) =>
    sorts.some((row) => holds(plain(name.split(' – ')[0]!, 'bg'), row, 'bg'));
  // Levski has no opening hours, his museum has.
  const places = OF_A_PLACE.has(wish) ? names.filter(({ subject }) => placeOf(subject)) : [];
  const [first, ...others] = places.length ? places : names;
  const spoken = question.match(/[\p{L}\p{M}]+/gu) ?? [];
  const isStrange = (word = '') => {
    const sound = plain(word, locale);
    return sound.length > 3 && !/\p{Script=Han}/u.test(sound) && !isClear(sound) && !mend(sound);
  };
  // Chinese puts the name right before its kind: 博亚纳教堂.
  const kinds = Object.values(SORTS).flatMap((row) => say(row).split(' '));
  const kind = kinds.find((word) => /\p{Script=Han}/u.test(word) && asked.indexOf(word) > 1);
  const before = kind
    ? without(asked.slice(0, asked.indexOf(kind)), say(WISHES.small.words), locale).trim()
    : '';
  const fits = ({ subject }: (typeof names)[number]) => subject.kind === 'site' && isOfSort(subject.record);
  // "The museum of Levski" is not the man.
  const misses = first && ['site', 'hero'].includes(first.subject.kind) && sorts.length && !fits(first);
  const telling = wordsOf(asked).filter(
    (word) =>
      !names[0]?.words.includes(word) &&
      ![WISHES.small.words, WISHES.about.words, WISHES.see.words, ...sorts].some((row) => has(row, word)),
  );
  return {
    wish,
    /** What it names. */
    subject: ((misses && others.find(fits)) || first)?.subject,
    /** From where to there, when it names two places. */
    start: places.find(({ words }) => !words.includes(first!.words[0]!))?.subject,
    /** Which kind of sites it asks for: all monasteries, all caves. */
    sort: sorts.length ? isOfSort : undefined,
    /** A name that is in no list: "the church of Boyana", "the Oslekov house". */
    stranger:
      !first && (OF_ONE.has(wish) || wish === 'way')
        ? (/^\p{Script=Han}{2,}$/u.exec(before)?.[0] ??
          spoken.find(
            (word, index) =>
              isStrange(word) &&
              ((index > 0 && /^\p{Lu}/u.test(word)) ||
                (wish === 'way' && index === spoken.length - 1) ||
                [-2, -1, 1].some((step) =>
                  sorts.some((row) => has(row, plain(spoken[index + step] ?? '', locale))),
                )),
          ))
        : undefined,
    /** "The museums", not the one over there. */
    isMany: has(MANY),
    /** "What is there for children", not "is this for children". */
    isSearch: sorts.length > 0 || has(WISHES.see.words) || has(WISHES.near.words),
    /** How much time one has. */
    hours: keysOf(HOURS).findIndex((count) => has(HOURS[count])) + 1,
    /** "There", "the second one". */
    pointer: keysOf(POINTERS).find((pointer) => has(POINTERS[pointer])),
    /** The words by which to look for an answer in what is written about the subject. */
    telling,
    /** Those of them that mean nothing else to the guide. */
    unheard: telling.filter((word) => !isIn(word, known)),
    /** Every word of it, but the shortest, makes sense to the guide. */
    isClear: wordsOf(asked).every((word) => word.length < 3 || /\d/.test(word) || isClear(word)),
  };
}
