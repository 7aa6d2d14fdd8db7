import { readdirSync, readFileSync, rmSync } from 'node:fs';
import path from 'node:path';

import { startPostgres } from '../scripts/postgres';

/** Check-ins, the ranking and the search for friends with a million players, on a PostgreSQL of its own. */
const PLAYERS = 1_000_000;
const SECONDS = 5;

const postgres = startPostgres('-c shared_buffers=512MB');
if (!postgres) {
  console.log('There is no PostgreSQL server on this machine, so this was not measured.');
  process.exit(0);
}

const ID = (number: string) => `('00000000-0000-4000-8000-' || lpad(to_hex(${number}), 12, '0'))::uuid`;

const FIRST = 'Иван,Мария,Георги,Елена,Димитър,Петя,Николай,Ивана,Стефан,Гергана,Христо,Десислава,Asen,Elena';
const LAST =
  'Петров,Иванов,Димитров,Георгиев,Стоянов,Колев,Тодоров,Marinov,Желязков,Карастоянов,Мутафов,Кехайов';
const oneOf = (names: string) =>
  `(string_to_array('${names}', ','))[1 + floor(random() * ${names.split(',').length})]`;

/** Most have been to a few places, some to many. Without triggers, which would take minutes. */
const CROWD = `
  create function public.player(number bigint) returns uuid language sql immutable as $$ select ${ID('number')} $$;
  set session_replication_role = replica;
  insert into auth.users (id) select public.player(n) from generate_series(1, ${PLAYERS}) n;
  insert into public.users (id, display_name, xp, level, visited_nto_ids, total_visits)
    select public.player(n),
      case n when 777777 then 'Кольо Щъркелов' else ${oneOf(FIRST)} || ' ' || ${oneOf(LAST)} || ' ' || n % 1000 end, xp, private.level_for(xp), sites, cardinality(sites)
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

/** Each as the app asks it, signed in as somebody by chance. Half of the answers, or 99 of 100, come within so many ms. */
const QUESTIONS: Record<string, { sql: string; half?: number; most?: number }> = {
  'check-in': {
    half: 10,
    sql: `
      select public.perform_checkin(public.player(:player), id, latitude, longitude, md5(random()::text))
      from bench_places where nto_id = :site;`,
  },
  'progress from a phone': {
    half: 10,
    sql: `
      select public.join_progress(public.player(:player), 0, array[:site], '{}',
        jsonb_build_array(jsonb_build_object('id', md5(random()::text), 'xp', 15)));`,
  },
  'the first fifty': {
    most: 5,
    sql: `
      select * from public.players
      where xp > 0 order by xp desc, id limit 50;`,
  },
  'the own rank': { most: 5, sql: `select public.player_rank(public.player(:player));` },
  'a friend by name': {
    most: 50,
    sql: `
      select * from public.find_players(
        (array['щърк', 'ива', 'мария', 'елена кар', 'asen', 'стоянов 99', 'желязк', 'xyz'])[1 + :player % 8]);`,
  },
};

/** Milliseconds of each answer, four players asking at a time. */
async function times({ home, ask }: NonNullable<typeof postgres>, question: string): Promise<number[]> {
  const script = `\\set player random(1, ${PLAYERS})
    \\set site random(1, 219)
    begin;
    select set_config('request.jwt.claim.sub', public.player(:player)::text, true);
    set local role authenticated;
    ${question}
    commit;`;
  await ask(script, '-c4', '-j2', `-T${SECONDS}`, '-l', '--log-prefix=answers');
  const logs = readdirSync(home)
    .filter((name) => name.startsWith('answers'))
    .map((name) => path.join(home, name));
  const lines = logs.flatMap((log) => readFileSync(log, 'utf8').trim().split('\n'));
  logs.forEach((log) => rmSync(log));
  return lines.map((line) => Number(line.split(' ')[2]) / 1000).sort((a, b) => a - b);
}

async function measure(server: NonNullable<typeof postgres>): Promise<void> {
  server.sql(CROWD);
  for (const [name, { sql, half = Infinity, most = Infinity }] of Object.entries(QUESTIONS)) {
    const all = await times(server, sql);
    const [median, slow] = [0.5, 0.99].map((part) => all[Math.floor(all.length * part)]!);
    console.log(`${name}: ${median!.toFixed(1)} ms, 99 of 100 within ${slow!.toFixed(1)} ms`);
    if (median! <= half && slow! <= most) continue;
    console.log(
      `  That is too much: ${half < Infinity ? `${half} ms` : `99 of 100 within ${most} ms`} at most.`,
    );
    process.exitCode = 1;
  }
}

void measure(postgres).finally(postgres.stop);
