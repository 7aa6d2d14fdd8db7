import { content } from './content/loaded';
import type { Locale } from './useLanguageStore';

/** A content text in the interface language, or as it stands in Bulgarian when nobody has translated it. */
export function tc<T extends string | null | undefined>(text: T, locale: Locale): T | string {
  if (locale === 'bg' || !text) return text;
  const tables = content();
  if (!tables) return text;
  return (
    tables.core()[text]?.[locale] ||
    tables.sites()[text]?.[locale] ||
    (tables.myths()[text]?.[locale] ?? text)
  );
}

/** "3 часа" with its units in the interface language. */
export const tcTime = (text: string, locale: Locale): string =>
  ['мин', 'часа', 'час'].reduce((time, unit) => time.replaceAll(unit, () => tc(unit, locale)), text);
