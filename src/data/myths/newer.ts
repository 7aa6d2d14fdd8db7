import { CREATURES } from './creatures';
import { MAGIC_ITEMS } from './items';
import { NEWER_TEXTS } from './newerTexts';
import { MYSTICAL_PLACES } from './places';

/** A myth as the backend has it: the same fields, in columns. */
type Row = Readonly<Record<string, unknown>>;

export type MythTable = 'creatures' | 'items' | 'places';
export type MythRows = Readonly<Partial<Record<MythTable, readonly Row[]>>>;

const BUILT_IN = { creatures: CREATURES, items: MAGIC_ITEMS, places: MYSTICAL_PLACES };
export const MYTH_TABLES = Object.keys(BUILT_IN) as MythTable[];

let rows: MythRows = {};

/** "oldTaleBg" stands in the column "old_tale_bg". */
const columnOf = (field: string) => field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

/** The fields of a record that its row has too. An empty column leaves what the app was built with. */
function newerFields(table: MythTable, slug: string, record: object): object {
  const row = rows[table]?.find((one) => one.slug === slug) ?? {};
  const fields = Object.entries(record).flatMap(([field, known]: [string, unknown]) => {
    const column = columnOf(field);
    const value = row[column];
    if (!value || typeof value !== typeof known || (Array.isArray(value) && !value.length)) return [];
    if (typeof value === 'string' && typeof known === 'string' && value !== known) {
      const english = row[column.replace(/_bg$/, '_en')];
      NEWER_TEXTS.set(value, {
        was: NEWER_TEXTS.get(known)?.was ?? known,
        english: typeof english === 'string' && english !== value ? english : undefined,
      });
    }
    return [[field, value]];
  });
  return Object.fromEntries(fields);
}

/**
 * Writes newer rows into the built-in records, so that everybody who reads a myth reads the same: its page, the
 * search, the guide.
 */
export function renewMyths(newer: MythRows): void {
  rows = newer;
  for (const table of MYTH_TABLES) {
    for (const record of BUILT_IN[table]) Object.assign(record, newerFields(table, record.slug, record));
  }
}

/** What is told about a myth loads later than its record, and takes over the same row. */
export const toldAnew = <Tale extends object>(table: MythTable, slug: string, tale: Tale): Tale => ({
  ...tale,
  ...newerFields(table, slug, tale),
});

export const allToldAnew = <Tale extends object>(table: MythTable, tales: Readonly<Record<string, Tale>>) =>
  Object.fromEntries(Object.entries(tales).map(([slug, tale]) => [slug, toldAnew(table, slug, tale)]));
