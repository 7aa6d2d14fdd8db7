import { createClient, type SupabaseClient } from '@supabase/supabase-js';

import { SESSION_KEY } from '@/services/sessionKey';
import { sessionStorage } from '@/services/sessionStorage';
import { BACKEND_KEY, BACKEND_URL } from '@/services/settings';

import type { Database } from './database.types';
import { createSessionFetch } from './sessionFetch';

export const supabaseClient: SupabaseClient<Database> = createClient<Database>(BACKEND_URL, BACKEND_KEY, {
  auth: {
    storage: sessionStorage,
    storageKey: SESSION_KEY,
    autoRefreshToken: true,
    persistSession: true,
    detectSessionInUrl: false,
  },
  global: { fetch: createSessionFetch(() => supabaseClient.auth) },
});
