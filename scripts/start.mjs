// Runs everything: `npm start`, or `npm run dev` for live reload. `--backend` leaves the web app out.
import { spawn } from 'node:child_process';
import path from 'node:path';

import { install, root } from './install.mjs';

install();

const server = spawn(
  process.execPath,
  ['--import', 'tsx', path.join(root, 'scripts/server/main.ts'), ...process.argv.slice(2)],
  { cwd: root, stdio: 'inherit' },
);
// The server closes its database before it ends, and this process ends after it.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill('SIGTERM'));
server.on('exit', (code) => process.exit(code ?? 0));
