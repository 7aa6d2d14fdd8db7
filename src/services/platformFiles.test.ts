import { readdirSync } from 'node:fs';
import path from 'node:path';

test('each file for browsers stands beside the one that it replaces', () => {
  const names = readdirSync(path.dirname(__dirname), { recursive: true, encoding: 'utf8' }).map((file) =>
    file.replace(/\.tsx?$/, ''),
  );
  const alone = names.filter(
    (name) => name.endsWith('.web') && !names.includes(name.slice(0, -'.web'.length)),
  );
  expect(alone).toEqual([]);
});
