import { readdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';

import { startPostgres } from '../scripts/postgres';

/** Measures check-ins, the ranking and the search for players with a million players, on a PostgreSQL server. */
const PLAYERS = 1_000_000;
const SECONDS = 5;

const postgres = startPostgres('-c shared_buffers=512MB');
if (!postgres) {
  console.log('PostgreSQL is not installed, so this was not measured.');
  process.exit(0);
}

const playerId = (number: string) => `('00000000-0000-4000-8000-' || lpad(to_hex(${number}), 12, '0'))::uuid`;

const FIRST_NAMES =
  'Иван,Мария,Георги,Елена,Димитър,Петя,Николай,Ивана,Стефан,Гергана,Христо,Десислава,Asen,Elena';
const LAST_NAMES =
  'Петров,Иванов,Димитров,Георгиев,Стоянов,Колев,Тодоров,Marinov,Желязков,Карастоянов,Мутафов,Кехайов';
const randomName = (names: string) =>
  `(string_to_array('${names}', ','))[1 + floor(random() * ${names.split(',').length})]`;

/** Most players have few visits, some have many. Triggers are off, because they would take minutes. */
const SAMPLE_DATA = `
  create function public.player(number bigint) returns uuid language sql immutable as $$ select ${playerId('number')} $$;
  set session_replication_role = replica;
  insert into auth.users (id) select public.player(n) from generate_series(1, ${PLAYERS}) n;
  insert into public.users (id, display_name, xp, level, visited_nto_ids, total_visits)
    select public.player(n),
      case n when 777777 then 'Кольо Щъркелов' else ${randomName(FIRST_NAMES)} || ' ' || ${randomName(LAST_NAMES)} || ' ' || n % 1000 end, xp, private.level_for(xp), sites, cardinality(sites)
    from generate_series(1, ${PLAYERS}) n,
      lateral (select floor(50000 * power(random(), 6))::integer + n % 7 * 10 as xp) score,
      lateral (select array(select generate_series(1 + n % 40, 1 + n % 40 + xp / 250)) as sites) visits;
  insert into private.checkins (user_id, place_id, created_at)
    select public.player(n), place.id, now() - interval '3 days'
    from generate_series(1, ${PLAYERS}) n join private.places place on place.nto_id between 1 + n % 40 and 3 + n % 40;
  insert into private.credits (user_id, id, xp)
    select public.player(n), 'credit ' || credit, 50 from generate_series(1, ${PLAYERS}) n, generate_series(1, 5) credit;
  insert into private.player_names select id, display_name from public.users;
  insert into private.score_changes select xp, count(*) from public.players group by xp;
  select private.apply_score_changes();
  reset session_replication_role;
  create table public.bench_places as select * from private.places;
  grant select on public.bench_places to authenticated;
  vacuum analyze;
`;

/**
 * The queries of the app, sent by random players, with limits in milliseconds for the median or the 99th percentile.
 */
const QUERIES: Record<string, { sql: string; maxMedian?: number; maxPercentile99?: number }> = {
  'check-in': {
    maxMedian: 10,
    sql: `
      select public.perform_checkin(public.player(:player), id, latitude, longitude, md5(random()::text))
      from bench_places where nto_id = :site;`,
  },
  'progress of a phone': {
    maxMedian: 10,
    sql: `
      select public.join_progress(public.player(:player), 0, array[:site], '{}',
        jsonb_build_array(jsonb_build_object('id', md5(random()::text), 'xp', 15)));`,
  },
  'top 50 of the ranking': {
    maxPercentile99: 5,
    sql: `
      select * from public.players
      where xp > 0 order by xp desc, id limit 50;`,
  },
  'own rank': { maxPercentile99: 5, sql: `select public.player_rank(public.player(:player));` },
  'player by name': {
    maxPercentile99: 50,
    sql: `
      select * from public.find_players(
        (array['щърк', 'ива', 'мария', 'елена кар', 'asen', 'стоянов 99', 'желязк', 'xyz', repeat('щю', 30)])[1 + :player % 9]);`,
  },
};

/** The duration of each query in milliseconds, sorted, with four clients at a time. */
async function measureQuery(
  { home, runWithClients }: NonNullable<typeof postgres>,
  query: string,
): Promise<number[]> {
  const script = `\\set player random(1, ${PLAYERS})
    \\set site random(1, 219)
    begin;
    select set_config('request.jwt.claim.sub', public.player(:player)::text, true);
    set local role authenticated;
    ${query}
    commit;`;
  await runWithClients(script, '-c4', '-j2', `-T${SECONDS}`, '-l', '--log-prefix=queries');
  const logs = readdirSync(home)
    .filter((name) => name.startsWith('queries'))
    .map((name) => path.join(home, name));
  const lines = logs.flatMap((log) => readFileSync(log, 'utf8').trim().split('\n'));
  logs.forEach((log) => rmSync(log));
  return lines.map((line) => Number(line.split(' ')[2]) / 1000).sort((a, b) => a - b);
}

async function measureAll(server: NonNullable<typeof postgres>): Promise<void> {
  server.sql(SAMPLE_DATA);
  for (const [name, query] of Object.entries(QUERIES)) {
    const { sql, maxMedian = Infinity, maxPercentile99 = Infinity } = query;
    const times = await measureQuery(server, sql);
    const median = times[Math.floor(times.length * 0.5)]!;
    const percentile99 = times[Math.floor(times.length * 0.99)]!;
    console.log(`${name}: ${median.toFixed(1)} ms, 99 of 100 within ${percentile99.toFixed(1)} ms`);
    if (median <= maxMedian && percentile99 <= maxPercentile99) continue;
    const limit = maxMedian < Infinity ? `${maxMedian} ms` : `99 of 100 within ${maxPercentile99} ms`;
    console.log(`  MISSED: at most ${limit}`);
    process.exitCode = 1;
  }
}

void measureAll(postgres).finally(postgres.stop);
