import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const data = join(__dirname, '../../src/data');

/** Long texts lie in files of their own, which the app loads late: so they are looked for, not imported. */
export function wordsIn(value: unknown, id: string, field: string, key = ''): string | undefined {
  if (!value || typeof value !== 'object') return undefined;
  const entry = value as Record<string, unknown>;
  const text = entry[field];
  if (typeof text === 'string' && [key, entry.slug, entry.id].includes(id)) return text;
  for (const [name, part] of Object.entries(entry)) {
    const found = wordsIn(part, id, field, name);
    if (found) return found;
  }
  return undefined;
}

/** The text that a folder of the app's tables holds for a thing, such as the "legendBg" of a place. */
export function wordsOf(folder: string, id: string, field: string): string | undefined {
  const names = readdirSync(join(data, folder), { recursive: true, encoding: 'utf8' }).sort();
  for (const name of names.filter((file) => /^(?!.*\.test\.).*\.ts$/.test(file))) {
    const found = wordsIn(require(join(data, folder, name)), id, field);
    if (found) return found;
  }
  return undefined;
}

/** The stanzas of a poem. Remarks about it follow after the verse, in long lines. */
export function stanzasOf(text: string): string[] {
  const blocks = text.split(/\n\s*\n/);
  const remarks = blocks.findIndex((block) => block.split('\n').some((line) => line.length > 90));
  return remarks > 0 ? blocks.slice(0, remarks) : blocks;
}
