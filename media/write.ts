/** Writes the whole media set into a folder to upload: `npm run media [folder]`. Started again, it goes on where it stopped. */
import { access, mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { fingerprint } from '../scripts/server/fingerprint';
import { mediaCatalogue } from './catalogue';
import { Pool } from './pool';

const root = join(__dirname, '..');
const target = process.argv[2] ?? join(process.env.DATA_DIR ?? join(root, '.data'), 'cdn');
const editionFile = join(target, '.edition');

const exists = (file: string) =>
  access(file).then(
    () => true,
    () => false,
  );

/** Files of an older generator are no good: they would never be drawn again. */
async function clearOlderEdition(): Promise<void> {
  const edition = await fingerprint(root, ['media', 'src/data']);
  const written = await readFile(editionFile, 'utf8').catch(() => undefined);
  if (written && written !== edition) await rm(join(target, 'assets'), { recursive: true, force: true });
  await mkdir(target, { recursive: true });
  await writeFile(editionFile, edition);
}

async function write(): Promise<void> {
  await clearOlderEdition();
  const pool = new Pool(availableParallelism());
  const all = [...mediaCatalogue()];
  const failures: string[] = [];
  const started = Date.now();
  let done = 0;
  let bytes = 0;
  const report = () => {
    const line = `${done} of ${all.length} files, ${(bytes / 1e6).toFixed(0)} MB, ${Math.round((Date.now() - started) / 1000)} s`;
    if (process.stdout.isTTY) process.stdout.write(`\r${line}`);
    else if (done % 200 === 0 || done === all.length) console.log(line);
  };
  await Promise.all(
    all.map(async ([path, item]) => {
      const file = join(target, path);
      try {
        if (!(await exists(file))) {
          const body = await pool.make({ path, item });
          await mkdir(dirname(file), { recursive: true });
          await writeFile(`${file}.part`, body);
          await rename(`${file}.part`, file);
          bytes += body.length;
        }
      } catch (error) {
        failures.push(`${path}: ${(error as Error).message.split('\n')[0]}`);
      }
      done++;
      report();
    }),
  );
  console.log(`\nThe media set is in ${target}`);
  if (failures.length) {
    console.error(`${failures.length} files could not be made:\n${failures.slice(0, 40).join('\n')}`);
    process.exitCode = 1;
  }
}

void write();
