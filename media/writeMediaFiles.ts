/**
 * Writes all media files into a folder for upload: `npm run media [folder]`. If it is interrupted, the next run continues
 * where it stopped. `npm run media -- --sheet out.png stamp 190-200` only draws some pictures, side by side.
 */
import { access, mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { MEDIA_WIDTHS, getSizedPath } from '@/data/media';
import { hashFiles } from '../scripts/server/hashFiles';
import { getMediaCatalogue } from './catalogue';
import { WorkerPool } from './workerPool';
import { writeContactSheet } from './contactSheet';
import { scalePictureDown } from './pictureSizes';

const root = join(__dirname, '..');

const exists = (file: string) =>
  access(file).then(
    () => true,
    () => false,
  );

/** Deletes files of an older version of the generator, since existing files are not written again. */
async function deleteOutdatedFiles(target: string): Promise<void> {
  const editionFile = join(target, '.edition');
  const edition = await hashFiles(root, ['media', 'src/data']);
  const written = await readFile(editionFile, 'utf8').catch(() => undefined);
  if (written && written !== edition) await rm(join(target, 'assets'), { recursive: true, force: true });
  await mkdir(target, { recursive: true });
  await writeFile(editionFile, edition);
}

async function writeAllMedia(target: string): Promise<void> {
  await deleteOutdatedFiles(target);
  const pool = new WorkerPool(availableParallelism());
  const entries = [...getMediaCatalogue()];
  const failures: string[] = [];
  const started = Date.now();
  let done = 0;
  let bytes = 0;
  const showProgress = () => {
    const line = `${done} of ${entries.length} files, ${(bytes / 1e6).toFixed(0)} MB, ${Math.round((Date.now() - started) / 1000)} s`;
    if (process.stdout.isTTY) process.stdout.write(`\r${line}`);
    else if (done % 200 === 0 || done === entries.length) console.log(line);
  };
  const writeFileSafely = async (path: string, body: Uint8Array) => {
    const file = join(target, path);
    await writeFile(`${file}.part`, body);
    await rename(`${file}.part`, file);
    bytes += body.length;
  };
  await Promise.all(
    entries.map(async ([path, item]) => {
      try {
        if (!(await exists(join(target, path)))) {
          const body = await pool.make({ path, item });
          await mkdir(dirname(join(target, path)), { recursive: true });
          if (item.kind !== 'sound' && item.kind !== 'model')
            for (const width of MEDIA_WIDTHS)
              await writeFileSafely(getSizedPath(path, width), await scalePictureDown(body, width));
          // the full picture comes last, because the next run skips everything for which it exists
          await writeFileSafely(path, body);
        }
      } catch (error) {
        failures.push(`${path}: ${(error as Error).message.split('\n')[0]}`);
      }
      done++;
      showProgress();
    }),
  );
  console.log(`\nThe media files are in ${target}`);
  if (failures.length) {
    console.error(`${failures.length} files could not be made:\n${failures.slice(0, 40).join('\n')}`);
    process.exitCode = 1;
  }
}

const [first, ...rest] = process.argv.slice(2);
if (first === '--sheet') void writeContactSheet(rest[0], rest.slice(1));
else void writeAllMedia(first ?? join(process.env.DATA_DIR ?? join(root, '.data'), 'cdn'));
