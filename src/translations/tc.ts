import type { Locale } from './useLanguageStore';

/** The translations of one Bulgarian text. */
export type TranslationEntry = Partial<Record<Exclude<Locale, 'bg'>, string>>;
export type TranslationTable = Readonly<Record<string, TranslationEntry>>;

const tables: TranslationTable[] = [];

/** A content text in the interface language, or as it is when nobody has translated it. */
export function tc<T extends string | null | undefined>(text: T, locale: Locale): T | string {
  if (locale === 'bg' || !text) return text;
  for (const table of tables) {
    if (!Object.prototype.hasOwnProperty.call(table, text)) continue;
    const translated = table[text]?.[locale];
    if (translated) return translated;
  }
  return text;
}

/** "3 часа" with its units in the interface language. */
export const tcTime = (text: string, locale: Locale): string =>
  ['мин', 'часа', 'час'].reduce((time, unit) => time.replaceAll(unit, () => tc(unit, locale)), text);
