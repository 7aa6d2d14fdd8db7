import type { Locale } from '@/translations/useLanguageStore';

/** Which form a number takes. By hand, since the phone's engine has no `Intl.PluralRules`. */
const formOf: Record<Locale, (count: number) => number> = {
  bg: (count) => (count === 1 ? 0 : 1),
  en: (count) => (count === 1 ? 0 : 1),
  es: (count) => (count === 1 ? 0 : 1),
  el: (count) => (count === 1 ? 0 : 1),
  fr: (count) => (count < 2 ? 0 : 1),
  ro: (count) => (count === 1 ? 0 : count === 0 || (count % 100 > 0 && count % 100 < 20) ? 1 : 2),
  ru: (count) => {
    const [last, lastTwo] = [count % 10, count % 100];
    if (last === 1 && lastTwo !== 11) return 0;
    return last > 1 && last < 5 && (lastTwo < 12 || lastTwo > 14) ? 1 : 2;
  },
  zh: () => 0,
};

/**
 * The form of a text that agrees with a number: "място|места" for 1 is "място". Russian has three forms (1, 2, 5),
 * Romanian too (1, 2, 20), Chinese one. A text with fewer forms gives its last.
 */
export function agreeing(text: string, count: number, locale: Locale): string {
  const forms = text.split('|');
  return forms[Math.min(formOf[locale](count), forms.length - 1)]!;
}

/** A Bulgarian line put together from parts, with "във Варна" for "в Варна" and "със Стефан" for "с Стефан". */
export const smooth = (line: string): string =>
  line.replace(/(^|\s)(в) (?=[„"*]*[вф])/gi, '$1$2ъв ').replace(/(^|\s)(с) (?=[„"*]*[сз])/gi, '$1$2ъс ');

/** Parts of a line, one after the other. Chinese puts no blanks between its characters. */
export const joined = (...parts: readonly string[]): string =>
  parts.join(' ').replace(/([\u4e00-\u9fff]) (?=[\u4e00-\u9fff])/g, '$1');

/** What stands between the thousands, and before the decimals. */
const MARKS: Record<Locale, readonly [thousands: string, decimals: string]> = {
  bg: ['\u00a0', '.'],
  en: [',', '.'],
  zh: ['', '.'],
  es: ['.', ','],
  ro: ['.', ','],
  el: ['.', ','],
  fr: ['\u00a0', ','],
  ru: ['', ','],
};

/** 5240 as "5 240", held together by a blank that does not break, as "5,240" or "5.240". */
export const grouped = (value: number, locale: Locale): string =>
  String(value).replace(/\B(?=(\d{3})+$)/g, MARKS[locale][0]);

export const decimalMark = (locale: Locale): string => MARKS[locale][1];

/** 12.345 as "12.3" or "12,3". */
export const decimal = (value: number, locale: Locale): string =>
  value.toFixed(1).replace('.', decimalMark(locale));
