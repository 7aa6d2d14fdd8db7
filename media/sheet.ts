import { writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import sharp, { type OverlayOptions } from 'sharp';
import { mediaCatalogue } from './catalogue';
import type { MediaItem } from './items';
import { Pool } from './pool';

const room = 1800;
const paper = '#D9C9A0';

/** What a picture can be asked for by: its kind, its path, and what it shows. */
const about = (path: string, item: MediaItem) => `${Object.values(item).join(' ')} ${path}`.toLowerCase();

/** A word is part of the description; "190-200" or "7" is the number of a site or level. */
function matches(word: string, path: string, item: MediaItem): boolean {
  const range = /^(\d+)(?:-(\d+))?$/.exec(word);
  if (!range) return about(path, item).includes(word.toLowerCase());
  const number = 'site' in item ? item.site : 'level' in item ? item.level : NaN;
  return number >= Number(range[1]) && number <= Number(range[2] ?? range[1]);
}

/**
 * Draws the pictures that fit every word, alternatives parted by commas, and lays them side by side: 120 pixels wide,
 * or as wide as a word like "400px" says.
 */
export async function writeSheet(file: string | undefined, words: readonly string[]): Promise<void> {
  if (!file || !words.length) throw new Error('Say a file and what to draw: --sheet out.png stamp 190-200');
  const size = Number(words.find((word) => /^\d+px$/.test(word))?.slice(0, -2) ?? 120);
  const filters = words.filter((word) => !/^\d+px$/.test(word)).map((word) => word.split(','));
  const wanted = [...mediaCatalogue()].filter(
    ([path, item]) =>
      item.kind !== 'sound' &&
      item.kind !== 'model' &&
      filters.every((any) => any.some((word) => matches(word, path, item))),
  );
  if (!wanted.length) throw new Error(`No picture fits ${words.join(' ')}`);

  const pool = new Pool(availableParallelism());
  const drawn = await Promise.all(
    wanted.map(async ([path, item]) =>
      sharp(await pool.make({ path, item }))
        .resize(size, size * 1.5, { fit: 'inside' })
        .png()
        .toBuffer({ resolveWithObject: true }),
    ),
  );
  const placed: OverlayOptions[] = [];
  let [left, top, row, width] = [0, 0, 0, 0];
  for (const { data, info } of drawn) {
    if (left && left + info.width > room) [left, top, row] = [0, top + row + 8, 0];
    placed.push({ input: data, left, top });
    left += info.width + 8;
    row = Math.max(row, info.height);
    width = Math.max(width, left);
  }
  const sheet = sharp({ create: { width, height: top + row, channels: 3, background: paper } });
  await writeFile(file, await sheet.composite(placed).png().toBuffer());
  wanted.forEach(([path], i) => console.log(`${i + 1} ${path}`));
}
