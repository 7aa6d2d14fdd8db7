import { writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import sharp, { type OverlayOptions } from 'sharp';
import { getMediaCatalogue } from './catalogue';
import type { MediaItem } from './mediaItems';
import { WorkerPool } from './workerPool';

const SHEET_WIDTH = 1800;
const GAP = 8;
const BACKGROUND = '#D9C9A0';

/** The text that is searched for a picture: its kind, its path and what it shows. */
const descriptionOf = (path: string, item: MediaItem) =>
  `${Object.values(item).join(' ')} ${path}`.toLowerCase();

/** Numbers ("7") and ranges ("190-200") match sites and levels, other words match a part of the description. */
function matches(word: string, path: string, item: MediaItem): boolean {
  const range = /^(\d+)(?:-(\d+))?$/.exec(word);
  if (!range) return descriptionOf(path, item).includes(word.toLowerCase());
  const number = 'site' in item ? item.site : 'level' in item ? item.level : NaN;
  return number >= Number(range[1]) && number <= Number(range[2] ?? range[1]);
}

/**
 * Writes one picture that shows all pictures matching every word, side by side. A word can hold alternatives, separated
 * by commas. Each picture is 120 pixels wide, or as wide as a word like "400px" says.
 */
export async function writeContactSheet(file: string | undefined, words: readonly string[]): Promise<void> {
  if (!file || !words.length) throw new Error('Name a file and what to draw: --sheet out.png stamp 190-200');
  const size = Number(words.find((word) => /^\d+px$/.test(word))?.slice(0, -2) ?? 120);
  const filters = words.filter((word) => !/^\d+px$/.test(word)).map((word) => word.split(','));
  const wanted = [...getMediaCatalogue()].filter(
    ([path, item]) =>
      item.kind !== 'sound' &&
      item.kind !== 'model' &&
      filters.every((alternatives) => alternatives.some((word) => matches(word, path, item))),
  );
  if (!wanted.length) throw new Error(`No picture matches ${words.join(' ')}`);

  const pool = new WorkerPool(availableParallelism());
  const drawn = await Promise.all(
    wanted.map(async ([path, item]) =>
      sharp(await pool.make({ path, item }))
        .resize(size, size * 1.5, { fit: 'inside' })
        .png()
        .toBuffer({ resolveWithObject: true }),
    ),
  );
  const placed: OverlayOptions[] = [];
  let [left, top, rowHeight, width] = [0, 0, 0, 0];
  for (const { data, info } of drawn) {
    if (left && left + info.width > SHEET_WIDTH) [left, top, rowHeight] = [0, top + rowHeight + GAP, 0];
    placed.push({ input: data, left, top });
    left += info.width + GAP;
    rowHeight = Math.max(rowHeight, info.height);
    width = Math.max(width, left);
  }
  const sheet = sharp({ create: { width, height: top + rowHeight, channels: 3, background: BACKGROUND } });
  await writeFile(file, await sheet.composite(placed).png().toBuffer());
  wanted.forEach(([path], i) => console.log(`${i + 1} ${path}`));
}
