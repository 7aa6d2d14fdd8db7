import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const stores = path.dirname(__dirname);
const HANDS_IN_WORK = /\b(keepForPlayer|keepOnPhone|afterMerge|beforePlayerLeaves)\b(<[^(]*>)?\(/;

const inFolder = (folder: string) =>
  readdirSync(path.join(stores, folder))
    .filter((name) => /^\w+\.ts$/.test(name))
    .map((name) => path.join(folder, name.slice(0, -3)));

test('loads every module that saves data of a player', () => {
  const listed = readFileSync(path.join(__dirname, 'keepers.ts'), 'utf8');
  const forgotten = [...inFolder(''), ...inFolder('progress')].filter(
    (file) =>
      HANDS_IN_WORK.test(readFileSync(path.join(stores, `${file}.ts`), 'utf8')) &&
      !listed.includes(`/${path.basename(file)}';`),
  );
  expect(forgotten).toEqual([]);
});
