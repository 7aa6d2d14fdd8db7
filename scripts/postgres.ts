import { execFile, execFileSync, spawnSync } from 'node:child_process';
import { chownSync, existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

import { schema } from './schema';

/** Debian keeps the server's programs out of the path, one folder a version. */
function findPrograms(): string | undefined {
  const debian = '/usr/lib/postgresql';
  const versions = existsSync(debian) ? readdirSync(debian).sort((a, b) => Number(b) - Number(a)) : [];
  const { stdout } = spawnSync('pg_config', ['--bindir'], { encoding: 'utf8' });
  const folders = [...versions.map((version) => `${debian}/${version}/bin`), stdout?.trim() ?? ''];
  return folders.find((folder) => existsSync(path.join(folder, 'initdb')));
}

/**
 * A whole PostgreSQL server with the app's tables, for what the one inside the local server cannot show: many clients
 * at a time, a million rows. Undefined on a machine without its programs.
 */
export function startPostgres(settings = '') {
  const programs = findPrograms();
  if (!programs) return undefined;

  /** The server refuses to run as root. */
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
      // The one that knows Cyrillic capitals and is there without being asked for.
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
    sql(schema());
  } catch (error) {
    stop();
    throw error;
  }

  return {
    home,
    sql,
    /** Many clients, each asking the same script over and over. */
    async ask(script: string, ...values: string[]): Promise<void> {
      const file = path.join(home, 'question.sql');
      writeFileSync(file, script);
      await promisify(execFile)(path.join(programs, 'pgbench'), ['-n', ...values, '-f', file], options);
    },
    stop,
  };
}
