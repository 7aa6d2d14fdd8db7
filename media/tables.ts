import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const sources = join(__dirname, '..', 'src');
const mediaPath = /^assets\/.+\.(webp|png|jpg|mp3|glb|gltf)$/;

/** A path of the media set, with the table that names it and the keys under which it stands there. */
export interface Mention {
  path: string;
  table: string;
  keys: readonly string[];
}

const files = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name))
    .sort();

function walk(
  value: unknown,
  table: string,
  keys: readonly string[],
  found: Mention[],
  seen: Set<object>,
): void {
  if (typeof value === 'string') {
    if (mediaPath.test(value)) found.push({ path: value, table, keys });
    return;
  }
  if (!value || typeof value !== 'object' || seen.has(value)) return;
  seen.add(value);
  const entries = value instanceof Map ? [...value] : Object.entries(value);
  for (const [key, part] of entries) walk(part, table, [...keys, idOf(part) ?? String(key)], found, seen);
}

/** Entries of a list are known by their id, not by their place in it. */
const idOf = (value: unknown) =>
  value && typeof value === 'object' && 'id' in value && typeof value.id === 'string' ? value.id : undefined;

/**
 * Every path that the app names. Tables are data, so they are loaded and walked; elsewhere paths are read off the
 * source text. A new table needs no entry anywhere.
 */
export function mentions(): Mention[] {
  const found: Mention[] = [];
  for (const file of files(sources)) {
    const text = readFileSync(file, 'utf8');
    if (!text.includes('assets/') && !/siteFile|MEDIA|_IMAGES/.test(text)) continue;
    if (file.startsWith(join(sources, 'data'))) {
      const tables = require(file) as Record<string, unknown>;
      for (const [name, table] of Object.entries(tables)) walk(table, name, [], found, new Set());
    } else {
      for (const [, path] of text.matchAll(/['"`](assets\/[^'"`$]+)['"`]/g))
        if (mediaPath.test(path!)) found.push({ path: path!, table: '', keys: [] });
    }
  }
  return found;
}
