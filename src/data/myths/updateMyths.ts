import { CREATURES } from './creatures';
import { MAGIC_ITEMS } from './items';
import { UPDATED_MYTH_TEXTS } from './updatedTexts';
import { MYSTICAL_PLACES } from './places';

/** A myth in the database. It has the same fields, as columns. */
type Row = Readonly<Record<string, unknown>>;

export type MythTableName = 'creatures' | 'items' | 'places';
export type MythRowsByTable = Readonly<Partial<Record<MythTableName, readonly Row[]>>>;

const BUILT_IN = { creatures: CREATURES, items: MAGIC_ITEMS, places: MYSTICAL_PLACES };
export const MYTH_TABLE_NAMES = Object.keys(BUILT_IN) as MythTableName[];

let rows: MythRowsByTable = {};

/** "oldTaleBg" is the column "old_tale_bg". */
const getColumn = (field: string) => field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && value.length === 0);

/** The fields of a record that have a value in its row. Empty columns do not replace the built-in value. */
function getUpdatedFields(table: MythTableName, slug: string, record: object): object {
  const row = rows[table]?.find((candidate) => candidate.slug === slug) ?? {};
  const updated: Record<string, unknown> = {};
  for (const [field, builtIn] of Object.entries(record) as [string, unknown][]) {
    const column = getColumn(field);
    const value = row[column];
    if (isEmpty(value) || typeof value !== typeof builtIn) continue;
    updated[field] = value;
    if (typeof value === 'string' && typeof builtIn === 'string' && value !== builtIn) {
      const english = row[column.replace(/_bg$/, '_en')];
      UPDATED_MYTH_TEXTS.set(value, {
        was: UPDATED_MYTH_TEXTS.get(builtIn)?.was ?? builtIn,
        english: typeof english === 'string' && english !== value ? english : undefined,
      });
    }
  }
  return updated;
}

/** Changes the built-in records in place, so that every screen, the search and the guide have the same myths. */
export function updateMyths(newRows: MythRowsByTable): void {
  rows = newRows;
  for (const table of MYTH_TABLE_NAMES) {
    for (const record of BUILT_IN[table]) Object.assign(record, getUpdatedFields(table, record.slug, record));
  }
}

/** The long texts of a myth load later than its record. This gives them the values of the same row. */
export const applyUpdateToTale = <Tale extends object>(
  table: MythTableName,
  slug: string,
  tale: Tale,
): Tale => ({
  ...tale,
  ...getUpdatedFields(table, slug, tale),
});

export const applyUpdatesToTales = <Tale extends object>(
  table: MythTableName,
  tales: Readonly<Record<string, Tale>>,
) =>
  Object.fromEntries(
    Object.entries(tales).map(([slug, tale]) => [slug, applyUpdateToTale(table, slug, tale)]),
  );
