import { execFile, execFileSync, spawnSync } from 'node:child_process';
import { chownSync, existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

import { createSchemaSql } from './schema';

/** Debian installs the programs of the server outside the PATH, in a folder for each version. */
function findPrograms(): string | undefined {
  const debian = '/usr/lib/postgresql';
  const versions = existsSync(debian) ? readdirSync(debian).sort((a, b) => Number(b) - Number(a)) : [];
  const { stdout } = spawnSync('pg_config', ['--bindir'], { encoding: 'utf8' });
  const folders = [...versions.map((version) => `${debian}/${version}/bin`), stdout?.trim() ?? ''];
  return folders.find((folder) => existsSync(path.join(folder, 'initdb')));
}

/**
 * Starts a PostgreSQL server with the tables of the app, for tests with many clients or a million rows. PGlite, which
 * the local server uses, allows one client. Returns undefined when PostgreSQL is not installed.
 */
export function startPostgres(settings = '') {
  const programs = findPrograms();
  if (!programs) return undefined;

  /** PostgreSQL refuses to run as root. */
  const owner =
    process.getuid?.() === 0
      ? { uid: +execFileSync('id', ['-u', 'postgres']), gid: +execFileSync('id', ['-g', 'postgres']) }
      : {};
  const home = mkdtempSync(path.join(tmpdir(), 'velmora-postgres-'));
  if (owner.uid) chownSync(home, owner.uid, owner.gid);

  const options = {
    cwd: home,
    encoding: 'utf8' as const,
    env: {
      ...process.env,
      PGHOST: home,
      PGUSER: 'postgres',
      PGDATABASE: 'postgres',
      PGOPTIONS: '--client-min-messages=warning',
    },
    ...owner,
  };
  const run = (program: string, ...values: string[]) =>
    execFileSync(path.join(programs, program), values, { ...options, stdio: ['ignore', 'pipe', 'inherit'] });

  function sql(text: string): string {
    const file = path.join(home, 'commands.sql');
    writeFileSync(file, text);
    return run('psql', '-qAtX', '-v', 'ON_ERROR_STOP=1', '-f', file).trim();
  }

  function stop(): void {
    spawnSync(path.join(programs!, 'pg_ctl'), ['-D', 'data', '-m', 'immediate', 'stop'], options);
    rmSync(home, { recursive: true, force: true });
  }

  try {
    run(
      'initdb',
      '-A',
      'trust',
      '-U',
      'postgres',
      '-E',
      'UTF8',
      // These locales are always installed and know Cyrillic capitals.
      `--locale=${process.platform === 'darwin' ? 'en_US' : 'C'}.UTF-8`,
      '--no-sync',
      '-D',
      'data',
    );
    run(
      'pg_ctl',
      '-D',
      'data',
      '-w',
      '-l',
      'log',
      '-o',
      `-k ${home} -c listen_addresses= ${settings}`,
      'start',
    );
    sql(createSchemaSql());
  } catch (error) {
    stop();
    throw error;
  }

  return {
    home,
    sql,
    /** Runs a script again and again with many clients, by pgbench. */
    async runWithClients(script: string, ...values: string[]): Promise<void> {
      const file = path.join(home, 'script.sql');
      writeFileSync(file, script);
      await promisify(execFile)(path.join(programs, 'pgbench'), ['-n', ...values, '-f', file], options);
    },
    stop,
  };
}
