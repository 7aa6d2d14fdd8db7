// Runs everything: `npm start`, or `npm run dev` for live reload.
import { spawn } from 'node:child_process';
import path from 'node:path';

import { install, root } from './install.mjs';

install();

const server = spawn(
  process.execPath,
  ['--import', 'tsx', path.join(root, 'scripts/server/main.ts'), ...process.argv.slice(2)],
  { cwd: root, stdio: 'inherit' },
);
// Ctrl+C reaches the server by itself; it closes the database and ends, and this process after it.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => server.kill('SIGTERM'));
server.on('exit', (code) => process.exit(code ?? 0));
