import assert from 'node:assert/strict';
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdir, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';

import { lockDatabase } from '../../scripts/server/lockDatabase';

// In a process namespace of its own, as in a container, each server has the same process number.
const canUnshare = spawnSync('unshare', ['-pf', 'true']).status === 0;
const container = canUnshare ? ['unshare', '-pf', '--kill-child'] : [];

const LOCK = `
  const { lockDatabase } = require('./scripts/server/lockDatabase.ts');
  lockDatabase(process.argv[1]).then(() => console.log('locked'), (error) => console.log(error.message));
  setTimeout(() => process.exit(), 60_000);`;

/** Starts a process that locks the database, and resolves with its first output. */
async function startServer(databaseDir: string) {
  const [program, ...args] = [...container, process.execPath, '--import', 'tsx', '-e', LOCK, databaseDir];
  const server = spawn(program!, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  after(() => server.kill('SIGKILL'));
  const [output] = await once(server.stdout, 'data');
  const kill = () => {
    server.kill('SIGKILL');
    return once(server.stdout, 'close');
  };
  return { output: String(output).trim(), kill };
}

test('only one server can use a database, until it ends or is killed', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'velmora-'));
  after(() => rm(folder, { recursive: true }));
  // The second path is too long for a socket.
  for (const databaseDir of [path.join(folder, 'database'), path.join(folder, 'д'.repeat(100), 'database')]) {
    await mkdir(databaseDir, { recursive: true });
    const first = await startServer(databaseDir);
    assert.equal(first.output, 'locked');
    const second = await startServer(databaseDir);
    assert.match(second.output, /already runs on this database.*DATA_DIR=/);
    await first.kill();
    const third = await startServer(databaseDir);
    assert.equal(third.output, 'locked');
    await Promise.all([second.kill(), third.kill()]);
    const unlock = await lockDatabase(databaseDir);
    unlock();
  }
});
