/**
 * Writes supabase/catalogue.sql: the sites, artifacts and myths that the server needs to decide check-ins. Run
 * `npm run catalogue` after a change of this data; a test fails otherwise.
 */
import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { ARTIFACT_COLLECTIONS, ARTIFACT_DEFS, COLLECTION_BONUS_XP } from '@/data/artifacts/definitions';
import { CREATURES } from '@/data/myths/creatures';
import { MAGIC_ITEMS } from '@/data/myths/items';
import { MYSTICAL_PLACES } from '@/data/myths/places';
import { NTO_TO_PLACE_ID, UNESCO_NTO_IDS } from '../src/data/sites/placeIds';
import { NTO_100 } from '../src/data/sites';

type Value = string | number | boolean | null;

const toLiteral = (value: Value) =>
  typeof value === 'string' ? `'${value.replaceAll("'", "''")}'` : String(value);

/** Inserts or updates rows by `key`, so that the file can run again on a live database. */
function upsert(table: string, key: string, columns: string[], rows: Value[][]): string {
  const otherColumns = columns.filter((column) => !key.split(', ').includes(column));
  const onConflict = otherColumns.length
    ? `do update set ${otherColumns.map((column) => `${column} = excluded.${column}`).join(', ')}`
    : 'do nothing';
  const lines = rows.map((row) => `  (${row.map(toLiteral).join(', ')})`);
  return `insert into ${table} (${columns.join(', ')}) values\n${lines.join(',\n')}\non conflict (${key}) ${onConflict};\n`;
}

const placeId = (siteId: number) => NTO_TO_PLACE_ID[siteId]!;

export function createCatalogueSql(): string {
  const collections = Object.entries(ARTIFACT_COLLECTIONS);
  const artifacts = ARTIFACT_DEFS.map((artifact, order) => ({
    ...artifact,
    order: order + 1,
    piece: ARTIFACT_DEFS.slice(0, order + 1).filter(
      (other) => artifact.collectionSlug !== null && other.collectionSlug === artifact.collectionSlug,
    ).length,
  }));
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
    upsert(
      'public.artifact_collections',
      'slug',
      ['slug', 'name_bg', 'bonus_xp', 'sort_order'],
      collections.map(([slug, name], order) => [slug, name, COLLECTION_BONUS_XP[slug] ?? 0, order + 1]),
    ),
    upsert(
      'public.artifacts',
      'slug',
      ['slug', 'name_bg', 'rarity', 'xp_reward', 'collection_slug', 'collection_piece', 'sort_order'],
      artifacts.map((artifact) => [
        artifact.slug,
        artifact.nameBg,
        artifact.rarity,
        artifact.xpReward,
        artifact.collectionSlug,
        artifact.piece || null,
        artifact.order,
      ]),
    ),
    // A collection could never be completed with an active piece that is no longer in the app.
    `update public.artifacts set is_active = slug in (${artifacts.map(({ slug }) => toLiteral(slug)).join(', ')});\n`,
    'delete from private.artifact_places;',
    'insert into private.artifact_places (artifact_id, place_id, unlock_type)',
    'select artifacts.id, places.id, rule.unlock_type from (values',
    artifacts
      .map(
        ({ slug, placeIds, unlockType }) =>
          `  (${toLiteral(slug)}, array[${placeIds.join(', ')}], ${toLiteral(unlockType)})`,
      )
      .join(',\n'),
    ') as rule (slug, sites, unlock_type)',
    'join public.artifacts on artifacts.slug = rule.slug',
    'join private.places on places.nto_id = any (rule.sites);\n',
    upsert('private.myths', 'entity_type, slug', ['entity_type', 'slug'], myths),
  ].join('\n');
}

if (require.main === module) {
  writeFileSync(path.join(__dirname, '../supabase/catalogue.sql'), createCatalogueSql());
}
