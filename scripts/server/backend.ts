import { randomBytes } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';

import { DiskStorage } from './diskStorage';

type Settings = { root: string; dataDir: string; url: string };

/** What the app sends when no other key was built in; src/services/settings.ts has the same. */
const PUBLIC_KEY = process.env.EXPO_PUBLIC_BACKEND_KEY || 'local-public-key';

/**
 * The folder supabase/ on a Postgres inside this process: tables, policies, sign-in and uploads as a hosted
 * project has them.
 */
export async function openBackend({ root, dataDir, url }: Settings) {
  // Both are read while the library loads, so it must not load earlier.
  process.env.EXPERIMENTAL_STORAGE = '1';
  process.env.LITE_TELEMETRY = '0';
  process.env.SITE_URL ??= url;
  const { App } = await import('@supabase/lite');
  const { createPgliteConnection } = await import('@supabase/lite/pglite');
  const { applyPendingMigrations, createApi } = await import('@supabase/lite/cli');

  const api = await createApi({ root, withSupabaseClient: false });
  const config = await api.project.local['readConfig'](path.join(root, 'supabase/config.toml'));
  const database = path.join(dataDir, 'database');
  mkdirSync(database, { recursive: true });
  const connection = await createPgliteConnection({ url: database });

  /** Known to this process and its edge functions only. */
  const secretKey = randomBytes(24).toString('hex');
  const app = new App({
    ...config,
    connection,
    options: {
      server: {
        admin: false,
        disableStudio: true,
        apiKeys: {
          resolver: async (key) => {
            if (key === PUBLIC_KEY) return { type: 'publishable', claims: { role: 'anon' } };
            if (key === secretKey) return { type: 'secret', claims: { role: 'service_role' } };
            return null;
          },
        },
      },
    },
  });
  app._storageAdapter = new DiskStorage(path.join(dataDir, 'storage'));
  await app.init();
  const { applied, skipped } = await applyPendingMigrations(app);
  if (applied.length && !skipped.length) {
    const seed = await readFile(path.join(root, 'supabase/seed.sql'), 'utf8').catch(() => '');
    if (seed) await connection.exec(seed);
  }

  return {
    secretKey,
    fetch: (request: Request) => app.fetch(request),
    sql: async <Row>(text: string, values: unknown[] = []) =>
      (await connection.driver.query<Row>(text, values)).rows,
    close: () => connection.close(),
  };
}
