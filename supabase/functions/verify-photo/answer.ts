import { inDigits } from './numbers.ts';

export type Answer = { question: string; expected: string; given: string };

const FORM =
  /^Въпрос: "(.*)"\nОчакван отговор: "(.*)"\nОтговор на потребителя: "([\s\S]*)"\n\nПровери дали отговорът на потребителя[^\n]*$/;

/**
 * The app sends one instruction with the traveller's words in its middle. Only the three values are taken out
 * of it: whatever the traveller wrote is an answer to judge, never part of the instruction.
 */
export function readAnswer(instruction: string): Answer | undefined {
  const found = instruction.match(FORM);
  if (!found) return undefined;
  return { question: found[1]!, expected: found[2]!, given: found[3]!.slice(0, 300) };
}

const MONTHS = 'януари февруари март април май юни юли август септември октомври ноември декември'.split(' ');

/** Words that carry no answer of their own. */
const SMALL = new Set('а в във до е за и към на най от по под при с са се със си това'.split(' '));

const wordsOf = (text: string): string[] =>
  inDigits(
    text
      .toLowerCase()
      .replace(
        /\b(\d{1,2})[./](0?[1-9]|1[0-2])\b(?![.,]?\d)/g,
        (_, day, month) => `${+day} ${MONTHS[month - 1]}`,
      )
      // "1 300" is one number, and nobody has to know the centimetres of a peak.
      .replace(/(\d)[ .\u00a0](?=\d{3}(?!\d))/g, '$1')
      .replace(/(\d)[.,]\d+/g, '$1')
      .match(/\p{L}+|\d+/gu) ?? [],
  ).filter((word) => !SMALL.has(word));

/** Words that turn an answer round: "по-малко солена" is not "солена". */
const TURNING = ['не', 'без', 'малко'];

/** "The", "la", "και". */
const FOREIGN_AND_SMALL = /^[\p{Script=Latin}\p{Script=Greek}]{1,3}$/u;

const isNumber = (word: string) => /^\d+$/.test(word);

/** What stays of a Bulgarian word in all its forms: "звънец", "звънци" and "звънците" are one. */
const stem = (word: string): string =>
  word
    .replace(/ъни(те)?$/, 'ък')
    .replace(/(?<=..)(овете|ията|иите|ите|ете|ята|ата|ета|ото|ето|ове|ият|ия|ии|ьо|ът|ят|[аеиоуюя])$/, '')
    .replaceAll('я', 'е')
    .replace(/[чц]$/, 'к');

/** "орел" without the vowel that "орли" has lost. */
const closed = (stemOf: string): string => stemOf.replace(/(?<=[аеиоуъюя].+)[еъ](?=[^аеиоуъюя]$)/, '');

function isOneSlipAway(a: string, b: string): boolean {
  let start = 0;
  while (start < a.length && a[start] === b[start]) start++;
  const [restA, restB] = [a.slice(start), b.slice(start)];
  return restA.slice(1) === restB.slice(1) || restA.slice(1) === restB || restA === restB.slice(1);
}

/** The same word in another form, one made from it ("мраморна"), or a long one with a letter wrong. */
function isSameWord(a: string, b: string): boolean {
  if (a === b) return true;
  if (isNumber(a) || isNumber(b)) return false;
  const [short, long] = [stem(a), stem(b)].sort((one, other) => one.length - other.length) as [
    string,
    string,
  ];
  if (closed(short) === closed(long)) return true;
  if (short.length >= 4 && long.startsWith(short) && long.length - short.length <= 3) return true;
  return Math.min(a.length, b.length) >= 6 && isOneSlipAway(a, b);
}

const has = (words: readonly string[], word: string) => words.some((other) => isSameWord(word, other));

/**
 * Whether an answer says what was expected, in whatever form: "12 години" for "Дванадесет", "ябълка" for "Ябълки".
 * Of a person the family name is enough, of any other name only the whole. Of a description one word that counts.
 */
function answers({ question, expected, given }: Answer, isDescription: boolean): boolean {
  const [asked, wanted, said] = [question, expected, given].map(wordsOf) as [string[], string[], string[]];
  if (said.includes('или') || TURNING.some((word) => said.includes(word) && !wanted.includes(word)))
    return false;

  const numbers = wanted.filter(isNumber);
  if (numbers.length) {
    const thousands = asked.includes('1000') ? [1, 1000] : [1];
    const saidNumbers = said.filter(isNumber);
    return saidNumbers.length === 1 && thousands.some((times) => +saidNumbers[0]! === +numbers[0]! * times);
  }

  // "По-солена или по-малко солена?" has its wrong answer in it.
  if (has(asked, 'или') && said.some((word) => asked.includes(word) && !has(wanted, word))) return false;

  const news = wanted.filter((word) => !has(asked, word));
  const heavy = (news.length ? news : wanted).filter((word) => !FOREIGN_AND_SMALL.test(word));
  const needed = heavy.length ? heavy : wanted;
  const family = needed.at(-1)!;
  if (needed.length > 1 && /(ов|ев|ски|[oe]v|ski)$/.test(family) && has(said, family)) return true;
  const isName = ASKS_FOR_A_NAME.test(question) && !isDescription;
  return isName || / и /.test(expected)
    ? needed.every((word) => has(said, word))
    : needed.some((word) => has(said, word));
}

/** "Как се казва", "как наричат", "кой". "Как плачат" asks for something else. */
const ASKS_FOR_A_NAME = /(^|[^\p{L}])(как( се| е| са)* (каз|нар)|(ко[йяеи]|кого)(?!\p{L}))/iu;

/** Abroad the app expects an answer in Bulgarian or as the traveller has read it: "Дунав / The Danube". */
export const sameMeaning = (answer: Answer): boolean =>
  answer.expected
    .split(' / ')
    // "Тъкане на килими" is no name, in whatever language: who says "килими" knows it.
    .some((expected, _, [bulgarian]) => answers({ ...answer, expected }, / на /.test(bulgarian!)));
