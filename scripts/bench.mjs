// `npm run bench` runs all measurements in bench/, one after the other. `npm run bench start` runs only that one.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { install, root } from './install.mjs';

install();

const chosen = process.argv.slice(2);
const files = readdirSync(path.join(root, 'bench')).filter((file) => file.endsWith('.ts'));
let hasFailed = false;
for (const file of files) {
  const name = path.basename(file, '.ts');
  if (chosen.length > 0 && !chosen.includes(name)) continue;
  console.log(`\n${name}`);
  const run = spawnSync(process.execPath, ['--import', 'tsx', path.join('bench', file)], {
    cwd: root,
    stdio: 'inherit',
  });
  hasFailed ||= run.status !== 0;
}
process.exit(hasFailed ? 1 : 0);
