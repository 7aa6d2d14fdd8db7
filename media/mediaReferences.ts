import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const sourceFolder = join(__dirname, '..', 'src');
const mediaPath = /^assets\/.+\.(webp|png|jpg|mp3|glb|gltf)$/;

/** The tables that `media/` knows by name. The names are read from the files, so the compiler reports a renamed one. */
type TableName = keyof (typeof import('../src/data/artifacts/models') &
  typeof import('../src/data/badges/images') &
  typeof import('../src/data/cards/media') &
  typeof import('../src/data/heroes/media') &
  typeof import('../src/data/levelImages') &
  typeof import('../src/data/myths/cards') &
  typeof import('../src/data/myths/media') &
  typeof import('../src/data/poems/media') &
  typeof import('../src/data/sites/gallery') &
  typeof import('../src/data/sites/media') &
  typeof import('../src/data/victoryStamps'));

/** A media path in the app's source. If a table names it, `table` and `keys` say where. */
export interface MediaReference {
  path: string;
  table: TableName | '';
  keys: readonly string[];
}

const sourceFiles = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();

function collectMediaPaths(
  value: unknown,
  table: TableName,
  keys: readonly string[],
  found: MediaReference[],
  seen: Set<object>,
): void {
  if (typeof value === 'string') {
    if (mediaPath.test(value)) found.push({ path: value, table, keys });
    return;
  }
  if (!value || typeof value !== 'object' || seen.has(value)) return;
  seen.add(value);
  const entries = value instanceof Map ? [...value] : Object.entries(value);
  for (const [key, part] of entries)
    collectMediaPaths(part, table, [...keys, idOf(part) ?? String(key)], found, seen);
}

/** Entries of a list are identified by their id instead of their index. */
const idOf = (value: unknown) =>
  value && typeof value === 'object' && 'id' in value && typeof value.id === 'string' ? value.id : undefined;

/**
 * Finds all media paths that the app uses. The tables in src/data are loaded and searched, because functions put some of
 * their paths together. A new table needs no entry here. All other paths are read from the source text.
 */
export function findMediaReferences(): MediaReference[] {
  const found: MediaReference[] = [];
  for (const file of sourceFiles(join(sourceFolder, 'data'))) {
    const tables = require(file) as Record<string, unknown>;
    for (const [name, table] of Object.entries(tables))
      collectMediaPaths(table, name as TableName, [], found, new Set());
  }
  for (const file of sourceFiles(sourceFolder))
    for (const [, path] of readFileSync(file, 'utf8').matchAll(/['"`](assets\/[^'"`$]+)['"`]/g))
      if (mediaPath.test(path!)) found.push({ path: path!, table: '', keys: [] });
  return found;
}
