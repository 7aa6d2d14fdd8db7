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

/** 5240 as "5 240", held together by a blank that does not break. */
export const grouped = (value: number): string => String(value).replace(/\B(?=(\d{3})+$)/g, '\u00a0');
