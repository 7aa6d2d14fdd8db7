import { createClient } from '@supabase/supabase-js';

import { SESSION_KEY } from '@/services/sessionKey';
import { sessionStorage } from '@/services/sessionStorage';
import { BACKEND_KEY, BACKEND_URL } from '@/services/settings';

import type { Database } from './database.types';
import { fetchWithTimeout } from './fetchWithTimeout';

export const supabaseClient = createClient<Database>(BACKEND_URL, BACKEND_KEY, {
  auth: {
    storage: sessionStorage,
    storageKey: SESSION_KEY,
    autoRefreshToken: true,
    persistSession: true,
    detectSessionInUrl: false,
  },
  global: { fetch: fetchWithTimeout },
});
