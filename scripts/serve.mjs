// Runs the local server as a process of its own. It closes its database and ends when this process does, or lets go.
import { spawn } from 'node:child_process';
import path from 'node:path';

import { root } from './install.mjs';

export function serve(...options) {
  const server = spawn(
    process.execPath,
    ['--import', 'tsx', path.join(root, 'scripts/server/main.ts'), ...options],
    // The channel says when to end. Windows knows no gentler signal than the one that kills.
    { cwd: root, stdio: ['inherit', 'inherit', 'inherit', 'ipc'] },
  );
  return { server, letGo: () => server.connected && server.disconnect() };
}
