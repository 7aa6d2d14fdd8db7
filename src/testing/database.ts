import type { PGlite } from '@electric-sql/pglite';

import { oneAfterAnother } from '@/services/tasks';

import { schema } from '../../scripts/schema';

import { sessionOf } from './accounts';
import type { Phone } from './phone';

type Words = readonly (readonly [word: string, given: any[]])[];
type Listener = (event: string, session: unknown) => void;

/** A question in the words of the backend's client, `from(…).select(…).eq(…)`, which is asked when somebody waits for it. */
const question = (ask: (words: Words) => Promise<unknown>, words: Words = []): any =>
  new Proxy(
    {},
    {
      get: (_, word: string) =>
        word === 'then'
          ? (...given: [any]) => ask(words).then(...given)
          : (...given: any[]) => question(ask, [...words, [word, given]]),
    },
  );

/** What the app reads together with another table. */
const JOINED: Readonly<Record<string, string>> = {
  user_artifacts: `(select found.*, jsonb_build_object('slug', slug) as artifacts
    from public.user_artifacts found join public.artifacts on id = artifact_id)`,
};

function asSQL(table: string, words: Words): [text: string, values: unknown[]] {
  const given = (word: string) => words.find(([said]) => said === word)?.[1];
  const values: unknown[] = [];
  const put = (value: unknown) => `$${values.push(value)}`;
  const [rows, { onConflict = '' } = {}] = given('upsert') ?? given('update') ?? [];
  const list = [rows ?? []].flat();
  const columns = Object.keys(list[0] ?? {});
  const all = `select ${columns.join()} from jsonb_populate_recordset(null::public.${table}, ${rows && put(JSON.stringify(list))})`;
  const conditions = words
    .flatMap(([word, [first, second]]) =>
      word === 'eq' ? [[first, second]] : word === 'match' ? Object.entries(first) : [],
    )
    .map(([column, value]) => `${column}::text = ${put(value)}`);
  const where = conditions.length ? `where ${conditions.join(' and ')}` : '';
  const answer = `returning to_jsonb(${table})::text as row`;
  const text = given('update')
    ? `update public.${table} set (${columns.join()}) = (${all}) ${where} ${answer}`
    : given('upsert')
      ? `insert into public.${table} (${columns.join()}) ${all}
         on conflict (${onConflict}) do update set ${columns.map((one) => `${one} = excluded.${one}`).join()} ${answer}`
      : `select to_jsonb(found)::text as row from ${JOINED[table] ?? `public.${table}`} as found ${where}`;
  return [text, values];
}

/**
 * The real migrations on a Postgres inside this process. Every question is asked in the name of whoever is signed in, so
 * that policies and rights count too. Its clock is the test's.
 */
export class Database {
  /** Windows of one browser hear of each other's sign-ins and sign-outs. */
  private listeners = new WeakMap<object, Set<Listener>>();

  private inOrder = oneAfterAnother();

  private constructor(private postgres: PGlite) {}

  static async open(): Promise<Database> {
    // Jest cannot load it: it is one of the modules that load others as they run.
    const { createRequire } = process.getBuiltinModule('node:module');
    const { PGlite: Postgres } = createRequire(__filename)(
      '@electric-sql/pglite',
    ) as typeof import('@electric-sql/pglite');
    const postgres = new Postgres();
    await postgres.exec(`
      create function public.test_now() returns timestamptz language sql stable
        as $$ select coalesce(nullif(current_setting('test.now', true), ''), '2026-01-01')::timestamptz $$;
      ${schema().replaceAll(/\bnow\(\)/g, 'public.test_now()')}`);
    return new Database(postgres);
  }

  close = () => this.postgres.close();

  /** Each row as the JSON text under `row`. As the owner of the database, or as this player; null is a guest. */
  sql<Row = any>(text: string, values: unknown[] = [], player?: string | null): Promise<Row[]> {
    return this.inOrder(async () => {
      const role = player === undefined ? 'postgres' : player ? 'authenticated' : 'anon';
      await this.postgres.query(
        `select set_config('test.now', $1, false), set_config('request.jwt.claim.sub', $2, false),
          set_config('role', $3, false)`,
        [new Date().toISOString(), player ?? '', role],
      );
      const { rows } = await this.postgres.query<{ row: string }>(text, values);
      return rows.map(({ row }) => JSON.parse(row ?? 'null') as Row);
    });
  }

  /** The backend's client in one window of the app. */
  client(phone: Phone) {
    const send = phone.line();
    const windows = this.listeners.get(phone.secrets) ?? new Set<Listener>();
    this.listeners.set(phone.secrets, windows);
    const session = () => phone.session && sessionOf(phone.session);
    const become = (player: string | null) => {
      phone.session = player;
      windows.forEach((listener) => listener(player ? 'SIGNED_IN' : 'SIGNED_OUT', session()));
      return { data: { session: session(), user: { id: player } }, error: null };
    };
    phone.loseSession = () => void become(null);
    /** The phone has a session when the answer has come. */
    const enter = async (player: string, question: string) => {
      const { data, error } = await send(async () => ({
        data: await this.sql(question, [player]),
        error: null,
      }));
      return data?.length
        ? become(player)
        : { data: { session: null }, error: error ?? new Error('Invalid login credentials') };
    };
    const ask = (text: string, values: unknown[]) =>
      send(async () => {
        const data = await this.sql(text, values, phone.session).catch((error: Error) => error);
        return data instanceof Error || !Array.isArray(data)
          ? { data: null, error: { message: String(data), code: 'refused' } }
          : { data, error: null };
      });
    const first = async (answer: ReturnType<typeof ask>) => {
      const { data, error } = await answer;
      return { data: data?.[0] ?? null, error };
    };
    return {
      rpc: (name: string, given: Record<string, unknown>) => {
        const values = Object.entries(given).filter(([, value]) => value !== undefined);
        const list = values.map(([field], index) => `${field} => $${index + 1}`);
        return first(
          ask(
            `select to_jsonb(public.${name}(${list.join()}))::text as row`,
            values.map(([, value]) => value),
          ),
        );
      },
      from: (table: string) =>
        question((words) => {
          const answer = ask(...asSQL(table, words));
          return words.some(([word]) => word === 'maybeSingle') ? first(answer) : answer;
        }),
      auth: {
        getSession: async () => ({ data: { session: session() }, error: null }),
        onAuthStateChange: (listener: Listener) => windows.add(listener),
        signInWithPassword: ({ email }: { email: string }) =>
          enter(email, 'select to_json(id)::text as row from auth.users where id = $1'),
        signUp: ({ email }: { email: string }) =>
          enter(
            email,
            'insert into auth.users (id) values ($1) on conflict do nothing returning to_json(id)::text as row',
          ),
        signInWithOAuth: async () => ({ data: { url: 'https://facebook.example' }, error: null }),
        setSession: ({ access_token }: { access_token: string }) =>
          enter(
            access_token,
            'insert into auth.users (id) values ($1) on conflict (id) do update set id = excluded.id returning to_json(id)::text as row',
          ),
        signOut: async () => become(null),
        admin: { signOut: () => send(async () => ({ data: null, error: null })) },
      },
    };
  }
}
