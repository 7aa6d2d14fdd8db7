import { spawn } from 'node:child_process';
import path from 'node:path';

import { root } from './install.mjs';

/**
 * Runs the local server as a process of its own. It closes its database and ends when `stopServer` is called, or when
 * this process ends.
 */
export function startServerProcess(...options) {
  const server = spawn(
    process.execPath,
    ['--import', 'tsx', path.join(root, 'scripts/server/main.ts'), ...options],
    // The server ends when the IPC channel closes: Windows has no signal that a process could handle.
    { cwd: root, stdio: ['inherit', 'inherit', 'inherit', 'ipc'] },
  );
  const stopServer = () => server.connected && server.disconnect();
  return { server, stopServer };
}
