// Runs everything: `npm start`, or `npm run dev` for live reload. `--backend` leaves the web app out.
import { spawnSync } from 'node:child_process';

import { install } from './install.mjs';
import { serve } from './serve.mjs';

// npm starts a shell, which starts this process. What ends npm or the shell alone sends no signal here, so both are
// watched.
const shell = process.ppid;
const { stdout } = spawnSync('ps', ['-o', 'ppid=,args=', '-p', String(shell)], { encoding: 'utf8' });
const [, npm] = /^\s*(\d+) \S*sh -c /.exec(stdout) ?? [];

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

install();

const { server, letGo } = serve(...process.argv.slice(2));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, letGo);
setInterval(() => {
  if (process.ppid !== shell || (npm && !isRunning(Number(npm)))) letGo();
}, 1000).unref();
server.on('exit', (code) => process.exit(code ?? 0));
