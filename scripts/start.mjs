// `npm start` runs everything, and `npm run dev` with live reload. `--backend` leaves the web app out.
import { spawnSync } from 'node:child_process';

import { install } from './install.mjs';
import { startServerProcess } from './serverProcess.mjs';

// npm starts a shell, and the shell starts this process. Killing only npm or only the shell sends no signal here, so
// both are watched.
const shellPid = process.ppid;
const { stdout } = spawnSync('ps', ['-o', 'ppid=,args=', '-p', String(shellPid)], { encoding: 'utf8' });
const [, npmPid] = /^\s*(\d+) \S*sh -c /.exec(stdout) ?? [];

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

install();

const { server, stopServer } = startServerProcess(...process.argv.slice(2));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stopServer);
setInterval(() => {
  if (process.ppid !== shellPid || (npmPid && !isRunning(Number(npmPid)))) stopServer();
}, 1000).unref();
server.on('exit', (code) => process.exit(code ?? 0));
