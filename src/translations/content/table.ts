import type { Locale } from '../useLanguageStore';

/** The translations of one Bulgarian text. */
export type TranslationEntry = Partial<Record<Exclude<Locale, 'bg'>, string>>;

/** Translations by the exact Bulgarian text: every blank, quotation mark and line break counts. */
export type TranslationTable = Readonly<Record<string, TranslationEntry>>;

type Identified = { id: string | number } | { slug: string };
type TextField<R> = { [F in keyof R]-?: R[F] extends string | undefined ? F : never }[keyof R];

const idOf = (record: Identified) => ('id' in record ? record.id : record.slug);

/**
 * The table for one field of a list of records, from translations that are written by record.
 * So the Bulgarian text stands in one place only, and a key cannot be mistyped.
 *
 *   byField(HERO_CARDS, 'loreBg', { orpheus: { en: 'When he sang, …', zh: '…' } })
 */
export function byField<R extends Identified>(
  records: readonly R[],
  field: TextField<R>,
  translations: Readonly<Record<string, TranslationEntry>>,
): TranslationTable {
  const table: Record<string, TranslationEntry> = {};
  for (const record of records) {
    const text = record[field] as string | undefined;
    const translated = translations[idOf(record)];
    if (text && translated) table[text] = translated;
  }
  return table;
}

const ROW = ['en', 'zh', 'es', 'fr', 'ro', 'el', 'ru'] as const;

/** The table for short texts, one a row: English, Chinese, Spanish, French, Romanian, Greek and, at will, Russian. */
export const fromRows = (rows: Readonly<Record<string, readonly string[]>>): TranslationTable =>
  Object.fromEntries(
    Object.entries(rows).map(([text, row]) => [
      text,
      Object.fromEntries(row.map((translation, place) => [ROW[place], translation])),
    ]),
  );

/** Several tables as one. A later entry replaces an earlier one whole, languages are never mixed. */
export const mergeTables = (...tables: readonly TranslationTable[]): TranslationTable =>
  Object.assign(Object.create(null), ...tables);
