import { after, before } from 'node:test';

import type { SupabaseClient } from '@supabase/supabase-js';

import { type RunningServer, startServer } from '../../scripts/server/server';

export type Player = { id: string; email: string; client: SupabaseClient };

/**
 * A server of its own for a test file, on the real migrations. Every player is a client of its own, signed
 * in as the app signs in.
 */
export function backendForTests(options: { demo?: boolean } = {}) {
  let server: RunningServer;
  let createClient: typeof import('@supabase/supabase-js').createClient;
  let count = 0;

  before(async () => {
    ({ createClient } = await import('@supabase/supabase-js'));
    server = await startServer({ fresh: true, demo: false, ...options });
  });
  after(() => server.close());

  const client = () =>
    createClient(server.url, server.publicKey, { auth: { persistSession: false, autoRefreshToken: false } });

  return {
    server: () => server,
    guest: client,
    sql: <Row>(text: string, values?: unknown[]) => server.sql<Row>(text, values),
    async player(about: Record<string, unknown> = {}): Promise<Player> {
      const email = `player${(count += 1)}@velmora.example`;
      const own = client();
      const { data, error } = await own.auth.signUp({ email, password: 'secret1', options: { data: about } });
      if (error) throw error;
      return { id: data.user!.id, email, client: own };
    },
  };
}
