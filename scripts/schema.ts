import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const supabase = path.resolve(__filename, '../../supabase');

/** The roles and the schema `auth` that every Supabase project has. */
const PLATFORM = `
  create role anon; create role authenticated; create role service_role;
  create schema auth; create schema extensions;
  grant usage on schema auth, public to anon, authenticated;
  alter default privileges in schema public grant all on tables to anon, authenticated, service_role;
  alter default privileges in schema public grant all on functions to anon, authenticated, service_role;
  create table auth.users (id uuid primary key, raw_user_meta_data jsonb);
  create function auth.uid() returns uuid language sql stable
    as $$ select nullif(current_setting('request.jwt.claim.sub', true), '')::uuid $$;
`;

/** SQL that creates the tables and procedures of the app on a plain PostgreSQL, without file storage. */
export function createSchemaSql(): string {
  const migrations = readdirSync(path.join(supabase, 'migrations'))
    .sort()
    .map((file) => readFileSync(path.join(supabase, 'migrations', file), 'utf8'))
    .filter((text) => !/\bstorage\./.test(text));
  return [PLATFORM, ...migrations, readFileSync(path.join(supabase, 'catalogue.sql'), 'utf8')].join('\n');
}
