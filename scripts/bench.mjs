// Measures what should be fast, one file of bench/ after the other: `npm run bench`, or `npm run bench start`.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { install, root } from './install.mjs';

install();

const wanted = process.argv.slice(2);
const files = readdirSync(path.join(root, 'bench')).filter((file) => file.endsWith('.ts'));
let failed = false;
for (const file of files) {
  const name = path.basename(file, '.ts');
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  console.log(`\n${name}`);
  const run = spawnSync(process.execPath, ['--import', 'tsx', path.join('bench', file)], {
    cwd: root,
    stdio: 'inherit',
  });
  failed ||= run.status !== 0;
}
process.exit(failed ? 1 : 0);
