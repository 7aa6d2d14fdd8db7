import { after } from 'node:test';

import type { SupabaseClient } from '@supabase/supabase-js';

import { startServer } from '../../scripts/server/server';

export type Player = { id: string; email: string; client: SupabaseClient };

/** Starts a server with an empty database for a test file. Each player gets a client that is signed in like the app. */
export function startTestBackend(options: { demo?: boolean } = {}) {
  const starting = startServer({ fresh: true, demo: false, ...options });
  after(async () => (await starting).close());
  let count = 0;

  async function guest(): Promise<SupabaseClient> {
    const { createClient } = await import('@supabase/supabase-js');
    const { url, publicKey } = await starting;
    return createClient(url, publicKey, { auth: { persistSession: false, autoRefreshToken: false } });
  }

  return {
    starting,
    guest,
    async player(metadata: Record<string, unknown> = {}): Promise<Player> {
      const email = `player${(count += 1)}@velmora.example`;
      const client = await guest();
      const { data, error } = await client.auth.signUp({
        email,
        password: 'secret1',
        options: { data: metadata },
      });
      if (error) throw error;
      return { id: data.user!.id, email, client };
    },
    /** Runs SQL as the owner of the database, without policies. */
    sql: async <Row>(text: string, values?: unknown[]) => (await starting).sql<Row>(text, values),
  };
}
