import { execFileSync, spawnSync } from 'node:child_process';
import {
  chownSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** Check-ins and the ranking with a million players, on a PostgreSQL of its own. */
const PLAYERS = 1_000_000;
const SECONDS = 5;
const AT_MOST_MS = 10;

const root = path.resolve(__dirname, '..');
const supabase = (file: string) => readFileSync(path.join(root, 'supabase', file), 'utf8');

/** Debian keeps the server's programs out of the path, one folder a version. */
function findPrograms(): string | undefined {
  const debian = '/usr/lib/postgresql';
  const versions = existsSync(debian) ? readdirSync(debian).sort((a, b) => Number(b) - Number(a)) : [];
  const { stdout } = spawnSync('pg_config', ['--bindir'], { encoding: 'utf8' });
  const folders = [...versions.map((version) => `${debian}/${version}/bin`), stdout?.trim() ?? ''];
  return folders.find((folder) => existsSync(path.join(folder, 'initdb')));
}

const programs = findPrograms();
if (!programs) {
  console.log('There is no PostgreSQL server on this machine, so this was not measured.');
  process.exit(0);
}

/** The server refuses to run as root. */
const owner =
  process.getuid?.() === 0
    ? { uid: +execFileSync('id', ['-u', 'postgres']), gid: +execFileSync('id', ['-g', 'postgres']) }
    : {};

const home = mkdtempSync(path.join(tmpdir(), 'velmora-bench-'));
if (owner.uid) chownSync(home, owner.uid, owner.gid);

const run = (program: string, ...values: string[]) =>
  execFileSync(path.join(programs, program), values, {
    cwd: home,
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...process.env,
      PGHOST: home,
      PGUSER: 'postgres',
      PGDATABASE: 'postgres',
      PGOPTIONS: '--client-min-messages=warning',
    },
    ...owner,
  });

function sql(text: string): string {
  const file = path.join(home, 'commands.sql');
  writeFileSync(file, text);
  return run('psql', '-qAtX', '-v', 'ON_ERROR_STOP=1', '-f', file).trim();
}

/** What a hosted project brings along. */
const PLATFORM = `
  create role anon; create role authenticated; create role service_role;
  create schema auth;
  grant usage on schema auth, public to anon, authenticated;
  create table auth.users (id uuid primary key, raw_user_meta_data jsonb);
  create function auth.uid() returns uuid language sql stable
    as $$ select nullif(current_setting('request.jwt.claim.sub', true), '')::uuid $$;
`;

const ID = (number: string) => `('00000000-0000-4000-8000-' || lpad(to_hex(${number}), 12, '0'))::uuid`;

/** Most have been to a few places, some to many. Without triggers, which would take minutes. */
const CROWD = `
  create function public.player(number bigint) returns uuid language sql immutable as $$ select ${ID('number')} $$;
  set session_replication_role = replica;
  insert into auth.users (id) select public.player(n) from generate_series(1, ${PLAYERS}) n;
  insert into public.users (id, display_name, xp, level, visited_nto_ids, total_visits)
    select public.player(n), 'Пътешественик ' || n, xp, private.level_for(xp), sites, cardinality(sites)
    from generate_series(1, ${PLAYERS}) n,
      lateral (select floor(50000 * power(random(), 6))::integer + n % 7 * 10 as xp) score,
      lateral (select array(select generate_series(1 + n % 40, 1 + n % 40 + xp / 250)) as sites) visits;
  insert into private.checkins (user_id, place_id, created_at)
    select public.player(n), place.id, now() - interval '3 days'
    from generate_series(1, ${PLAYERS}) n join private.places place on place.nto_id between 1 + n % 40 and 3 + n % 40;
  insert into private.credits (user_id, id, xp)
    select public.player(n), 'credit ' || credit, 50 from generate_series(1, ${PLAYERS}) n, generate_series(1, 5) credit;
  insert into private.scores select xp, count(*) from public.players group by xp;
  reset session_replication_role;
  create table public.bench_places as select * from private.places;
  grant select on public.bench_places to authenticated;
  vacuum analyze;
`;

/** Each as the app asks it, signed in as somebody by chance. */
const QUESTIONS: Record<string, string> = {
  'check-in': `
    select public.perform_checkin(public.player(:player), id, latitude, longitude, md5(random()::text))
    from bench_places where nto_id = :site;`,
  'progress from a phone': `
    select public.join_progress(public.player(:player), 0, array[:site], '{}',
      jsonb_build_array(jsonb_build_object('id', md5(random()::text), 'xp', 15)));`,
  'the first fifty': `
    select id, display_name, avatar_url, xp, total_visits from public.players where xp > 0 order by xp desc limit 50;`,
  'the own rank': `select public.player_rank(public.player(:player));`,
};

/** Milliseconds of each answer, four players asking at a time. */
function times(question: string): number[] {
  writeFileSync(
    path.join(home, 'question.sql'),
    `\\set player random(1, ${PLAYERS})
     \\set site random(1, 219)
     begin;
     select set_config('request.jwt.claim.sub', public.player(:player)::text, true);
     set local role authenticated;
     ${question}
     commit;`,
  );
  run('pgbench', '-n', '-c4', '-j2', `-T${SECONDS}`, '-l', '--log-prefix=answers', '-f', 'question.sql');
  const logs = readdirSync(home).filter((name) => name.startsWith('answers'));
  const lines = logs.flatMap((name) => readFileSync(path.join(home, name), 'utf8').trim().split('\n'));
  logs.forEach((name) => rmSync(path.join(home, name)));
  return lines.map((line) => Number(line.split(' ')[2]) / 1000).sort((a, b) => a - b);
}

try {
  run('initdb', '-A', 'trust', '-U', 'postgres', '--no-sync', '-D', 'data');
  const settings = `-k ${home} -c listen_addresses= -c shared_buffers=512MB`;
  run('pg_ctl', '-D', 'data', '-w', '-l', 'log', '-o', settings, 'start');
  sql(PLATFORM);
  const migrations = readdirSync(path.join(root, 'supabase/migrations')).sort();
  // Uploads are another service.
  const tables = migrations
    .map((file) => supabase(`migrations/${file}`))
    .filter((text) => !/\bstorage\./.test(text));
  sql([...tables, supabase('catalogue.sql')].join('\n'));
  sql(CROWD);

  let slow = false;
  for (const [name, question] of Object.entries(QUESTIONS)) {
    const all = times(question);
    const [median, most] = [0.5, 0.99].map((part) => all[Math.floor(all.length * part)]!);
    slow ||= median! > AT_MOST_MS;
    console.log(`${name}: ${median!.toFixed(1)} ms, 99 of 100 within ${most!.toFixed(1)} ms`);
  }
  if (slow) console.log(`More than ${AT_MOST_MS} ms is too much.`);
  process.exitCode = slow ? 1 : 0;
} finally {
  spawnSync(path.join(programs, 'pg_ctl'), ['-D', 'data', '-m', 'immediate', 'stop'], {
    cwd: home,
    ...owner,
  });
  rmSync(home, { recursive: true, force: true });
}
