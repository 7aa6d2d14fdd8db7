import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { addMergeListener } from '../player/mergeListeners';
import { persistForPlayer } from '../player/persistForPlayer';
import { persistOnPhone } from '../player/persistedState';
import { addBeforeSignOutListener } from '../player/playerData';

const stores = path.dirname(__dirname);

const registering = [persistForPlayer, persistOnPhone, addMergeListener, addBeforeSignOutListener].map(
  ({ name }) => name,
);
const REGISTERS_ITSELF = new RegExp(`\\b(${registering.join('|')})\\b(<[^(]*>)?\\(`);

const inFolder = (folder: string) =>
  readdirSync(path.join(stores, folder))
    .filter((name) => /^\w+\.ts$/.test(name))
    .map((name) => path.join(folder, name.slice(0, -3)));

test('loads every module that saves data of a player', () => {
  const listed = readFileSync(__filename.replace('.test', ''), 'utf8');
  const missing = [...inFolder(''), ...inFolder('progress')].filter(
    (file) =>
      REGISTERS_ITSELF.test(readFileSync(path.join(stores, `${file}.ts`), 'utf8')) &&
      !listed.includes(`/${path.basename(file)}';`),
  );
  expect(missing).toEqual([]);
});
