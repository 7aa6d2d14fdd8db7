import assert from 'node:assert/strict';
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdir, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { after, test } from 'node:test';

import { lockDatabase } from '../../scripts/server/lockDatabase';

// Every server has the same process number there, as in a container.
const canUnshare = spawnSync('unshare', ['-pf', 'true']).status === 0;
const container = canUnshare ? ['unshare', '-pf', '--kill-child'] : [];

const LOCK = `
  const { lockDatabase } = require('./scripts/server/lockDatabase.ts');
  lockDatabase(process.argv[1]).then(() => console.log('locked'), (error) => console.log(error.message));
  setTimeout(() => process.exit(), 60_000);`;

/** A process that takes the database for itself, and what it says. */
async function startServer(databaseDir: string) {
  const [program, ...args] = [...container, process.execPath, '--import', 'tsx', '-e', LOCK, databaseDir];
  const server = spawn(program!, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  after(() => server.kill('SIGKILL'));
  const [said] = await once(server.stdout, 'data');
  const kill = () => {
    server.kill('SIGKILL');
    return once(server.stdout, 'close');
  };
  return { said: String(said).trim(), kill };
}

test('a database has one server at a time, and a killed one leaves it free', async () => {
  const folder = await mkdtemp(path.join(tmpdir(), 'velmora-'));
  after(() => rm(folder, { recursive: true }));
  // No socket can have an address as long as the second one.
  for (const databaseDir of [path.join(folder, 'database'), path.join(folder, 'д'.repeat(100), 'database')]) {
    await mkdir(databaseDir, { recursive: true });
    const first = await startServer(databaseDir);
    assert.equal(first.said, 'locked');
    const second = await startServer(databaseDir);
    assert.match(second.said, /already runs on this database.*DATA_DIR=/);
    await first.kill();
    const third = await startServer(databaseDir);
    assert.equal(third.said, 'locked');
    await Promise.all([second.kill(), third.kill()]);
    const unlock = await lockDatabase(databaseDir);
    unlock();
  }
});
