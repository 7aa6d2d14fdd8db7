import { OFTEN_MISTYPED } from '@/data/guide/keywords';
import { GUIDE } from '@/data/guide/texts';

import { likeness } from './subjects';
import type { Voice } from './voice';

const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\d ]/gu, '')
    .trim();

/** The rules know Bulgarian words. What the guide invites to type in another language is taken for his own. */
export function understood(text: string, { chat, say }: Voice): string {
  const invitations: (readonly [shown: string, meant: string])[] = [
    ...Object.values(GUIDE.words).map((word) => [say(word), word] as const),
    ...Object.values(GUIDE.asks).map((question) => [say(question), question] as const),
    [chat.suggestNearby, GUIDE.asks.nearby],
    [chat.suggestRoute, GUIDE.asks.route],
  ];
  const typed = plain(text);
  return invitations.find(([shown]) => plain(shown) === typed)?.[1] ?? text;
}

/** Whether one of the words begins like this: "ям" asks for food, "голям" does not. */
export function asksFor(question: string, beginnings: readonly string[]): boolean {
  const words = question.toLowerCase().match(/\p{L}+/gu) ?? [];
  return words.some((word) => beginnings.some((beginning) => word.startsWith(beginning)));
}

/** "Kakvo ima nablizo": Bulgarian on a keyboard without Bulgarian letters. */
const SOUNDS: readonly (readonly [latin: string, letter: string])[] = [
  ['sht', 'щ'],
  ...'sh:ш 6:ш ch:ч 4:ч zh:ж ts:ц yu:ю iu:ю ya:я ia:я'
    .split(' ')
    .map((pair) => pair.split(':') as [string, string]),
  ...[...'abvwgdezijklmnoprstufhcyqx'].map(
    (latin, index) => [latin, 'абввгдезийклмнопрстуфхцъях'[index]!] as const,
  ),
];

const inCyrillic = (text: string) =>
  SOUNDS.reduce((written, [latin, letter]) => written.replaceAll(latin, letter), text.toLowerCase());

/** The same question with its letters put right, as far as the guide's own words go. */
export function mended(text: string, { locale }: Voice): string {
  const isLatin = locale === 'bg' && !/\p{Script=Cyrillic}/u.test(text);
  return (isLatin ? inCyrillic(text) : text).replace(/\p{L}{4,}/gu, (word) => {
    const small = word.toLowerCase();
    return OFTEN_MISTYPED.find((right) => likeness(right, small, 4) > 0) ?? word;
  });
}
