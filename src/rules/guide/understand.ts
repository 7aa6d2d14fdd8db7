import {
  AROUND,
  HOURS,
  MANY,
  OF_A_PLACE,
  POINTERS,
  SAME,
  SORTS,
  WISHES,
  type Wish,
  type WishRow,
} from '@/data/guide/wishes';
import { NTO_100, type NTOSite } from '@/data/sites';

import { getNearestSites, type NavigatorContext } from './context';
import { isClear, mend, named, type Subject } from './names';
import type { Reply, Voice } from './voice';
import { holds, plain, wordsOf } from './words';

export type Question = ReturnType<typeof understand>;

const keysOf = <Key extends string>(table: Readonly<Record<Key, unknown>>) => Object.keys(table) as Key[];

/** "The museum" is one that is in sight, in kilometres. */
const IN_SIGHT = 2;
const LISTED = { first: 0, second: 1, third: 2, last: -1 } as const;
/** What tells nothing of what one asks about a subject. */
const FILLER = (['small', 'about', 'see', 'worth', 'more'] as const).map((one) => WISHES[one].words);

const siteOf = (record?: NTOSite): Subject | undefined => record && { kind: 'site', record };

/** The place that a subject is, or stands for. */
const placeOf = (one?: Subject): NTOSite | undefined =>
  one && 'city' in one.record ? one.record : undefined;

/** Whether a text has a word of a row, in Bulgarian or in the language of the screen. */
export const speaksOf = (text: string, row: string, { locale, say }: Voice): boolean =>
  [row, say(row)].some((words) => holds(plain(text, locale), words, locale));

/** The first wish whose words a text has. Those of the screen's language count first. */
function wishIn(text: string, { locale, say }: Voice): Wish | undefined {
  const [found] = [say, String].flatMap((speak) => {
    const has = (row?: string) => !!row && holds(text, speak(row), locale);
    const first = keysOf(WISHES).find((one) => {
      const { words, beside = words, unless }: WishRow = WISHES[one];
      return one !== 'small' && has(words) && has(beside) && !has(unless);
    });
    return first ?? [];
  });
  return found && (SAME[found] ?? found);
}

/** What somebody wants who types this here, after the last answer. */
export function understand(
  question: string,
  voice: Voice,
  { location, here }: Pick<NavigatorContext, 'location' | 'here'> = { location: null },
  last?: Reply,
) {
  const heard = plain(question, voice.locale).replace(/[\p{L}\d]+/gu, (word) => mend(word, voice));
  const has = (row: string) => speaksOf(heard, row, voice);
  const words = wordsOf(heard);
  const wish = wishIn(heard, voice);

  // What it names: a kind of sites, and one of them, or a town, a hero.
  const sorts = Object.values(SORTS).filter(has);
  const isSort = (word = '') => sorts.some((row) => speaksOf(word, row, voice));
  const isOfSort = ({ name }: NTOSite) =>
    sorts.some((row) => holds(plain(name.replace(/ – [^⭐]*/, ' '), 'bg'), row, 'bg'));
  const isAll = sorts.length > 0 && has(MANY) && !OF_A_PLACE.has(wish);
  const [first, ...others] = named(words, voice)
    // Levski has no opening hours, but his museum has. "Museums in Plovdiv" are not one of them.
    .filter(({ subject }) => (isAll ? subject.kind !== 'site' : placeOf(subject) || !OF_A_PLACE.has(wish)))
    .filter(({ said }) => !said.every(isSort));
  const other = others.find(({ said }) => !said.some((word) => first!.said.includes(word)));
  const pointer = keysOf(POINTERS).find((one) => has(POINTERS[one]));
  const pointed = pointer && (pointer === 'there' ? last?.about : siteOf(last?.sites?.at(LISTED[pointer])));
  const subject = first?.subject ?? pointed;
  const area = subject?.kind === 'city' || subject?.kind === 'region' ? subject : undefined;
  const from = placeOf(subject) ?? location;

  // What is at hand: the last that was told, the place one stands at, the next of its kind.
  const fits = (one?: Subject) => {
    const place = placeOf(one);
    if (!place) return !!one && !sorts.length && !area && !OF_A_PLACE.has(wish);
    return (!sorts.length || isOfSort(place)) && (!area || area.record.city === place.city);
  };
  const near = from && getNearestSites(from, NTO_100.length).find((site) => fits(siteOf(site)));
  const next = near && near.distance < IN_SIGHT ? near : undefined;
  const atHand = [last?.about, siteOf(here), siteOf(next)].find(fits);
  const isWay = wish === 'way';
  const isMany =
    (!subject || !!area) &&
    !isWay &&
    (has(MANY) || AROUND.has(wish) || (!wish && sorts.length > 0 && !atHand));
  const isSaid = isMany || (subject && !area) || (isWay && area);
  const spoken = question.match(/[\p{L}\p{M}]+/gu) ?? [];
  return {
    wish,
    sort: sorts.length ? isOfSort : undefined,
    /** What it names, or points at. */
    subject,
    /** The one thing that it is about. */
    about: isSaid ? subject : (atHand ?? (isWay && sorts.length ? undefined : siteOf(here)) ?? subject),
    /** "The museums", "a museum nearby", not the one over there. */
    isMany,
    /** Around there. From Plovdiv to Sofia it names both. */
    from,
    start: placeOf(other?.subject) ?? location,
    /** How much time one has. */
    hours: keysOf(HOURS).findIndex((count) => has(HOURS[count])) + 1,
    /** The words by which to look for an answer in what is written. */
    telling: words.filter(
      (word) =>
        !first?.said.includes(word) && !isSort(word) && !FILLER.some((row) => speaksOf(word, row, voice)),
    ),
    /** Every word of it, but the shortest, makes sense to the guide. */
    isClear: words.every((word) => word.length < 3 || /\d/.test(word) || isClear(word, voice)),
    /** A name that is in no list: "the church of Boyana". */
    stranger:
      subject || isMany
        ? undefined
        : spoken.find(
            (word, at) =>
              word.length > 3 &&
              [-2, -1, 1].some((step) => isSort(spoken[at + step])) &&
              !isClear(mend(plain(word, voice.locale), voice), voice),
          ),
  };
}
