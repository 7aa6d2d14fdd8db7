import { translationOf } from './shownTexts';
import type { Locale } from './useLanguageStore';

/** A content text in the interface language, or as it stands in Bulgarian when nobody has translated it. */
export const tc = <T extends string | null | undefined>(text: T, locale: Locale): T | string =>
  locale === 'bg' || !text ? text : (translationOf(text, locale) ?? text);

/** "3 часа" with its units in the interface language. */
export const tcTime = (text: string, locale: Locale): string =>
  ['мин', 'часа', 'час'].reduce((time, unit) => time.replaceAll(unit, () => tc(unit, locale)), text);
