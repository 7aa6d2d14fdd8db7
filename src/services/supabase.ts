import { createClient } from '@supabase/supabase-js';

import { sessionStorage } from './sessionStorage';
import { BACKEND_KEY, BACKEND_URL } from './settings';

export const supabase = createClient(BACKEND_URL, BACKEND_KEY, {
  auth: {
    storage: sessionStorage,
    autoRefreshToken: true,
    persistSession: true,
    detectSessionInUrl: false,
  },
});
