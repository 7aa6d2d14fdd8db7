/**
 * Writes supabase/catalogue.sql: what the server must know of the app's own tables to judge a check-in, an
 * artifact or a myth. Run `npm run catalogue` after changing one of them; a test says when it was forgotten.
 */
import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { CREATURES } from '@/data/myths/creatures';
import { MAGIC_ITEMS } from '@/data/myths/items';
import { MYSTICAL_PLACES } from '@/data/myths/places';
import { NTO_TO_PLACE_ID, UNESCO_NTO_IDS } from '@/data/placeIds';
import { NTO_100 } from '@/data/sites';

type Value = string | number | boolean | null;

const literal = (value: Value) =>
  typeof value === 'string' ? `'${value.replaceAll("'", "''")}'` : String(value);

/** Inserts or updates by `key`, so that the file can run again on a database that has players. */
function upsert(table: string, key: string, columns: string[], rows: Value[][]): string {
  const changes = columns.filter((column) => !key.split(', ').includes(column));
  const onConflict = changes.length
    ? `do update set ${changes.map((column) => `${column} = excluded.${column}`).join(', ')}`
    : 'do nothing';
  const lines = rows.map((row) => `  (${row.map(literal).join(', ')})`);
  return `insert into ${table} (${columns.join(', ')}) values\n${lines.join(',\n')}\non conflict (${key}) ${onConflict};\n`;
}

const placeId = (siteId: number) => NTO_TO_PLACE_ID[siteId]!;

export function catalogueSql(): string {
  const myths = [
    ...CREATURES.map(({ slug }) => ['creature', slug]),
    ...MAGIC_ITEMS.map(({ slug }) => ['item', slug]),
    ...MYSTICAL_PLACES.map(({ slug }) => ['place', slug]),
    ...MYSTICAL_PLACES.map(({ slug }) => ['legend', slug]),
  ];

  return [
    '-- Written by scripts/catalogue-sql.ts from the tables in src/data. Do not edit; run `npm run catalogue`.\n',
    upsert(
      'private.places',
      'id',
      ['id', 'nto_id', 'name', 'latitude', 'longitude', 'is_unesco'],
      NTO_100.map((site) => [
        placeId(site.id),
        site.id,
        site.name,
        site.latitude,
        site.longitude,
        UNESCO_NTO_IDS.has(site.id),
      ]),
    ),
    upsert('private.myths', 'entity_type, slug', ['entity_type', 'slug'], myths),
  ].join('\n');
}

if (require.main === module) {
  writeFileSync(path.join(__dirname, '../supabase/catalogue.sql'), catalogueSql());
}
