import type { SupabaseClient } from '@supabase/supabase-js';

import { firstScreenDrawn } from '@/services/firstScreen';

import type { Database } from './database.types';

export type Backend = SupabaseClient<Database>;

/**
 * Returns the Supabase client. The library is large, so it loads on first use and after the first screen. No other file
 * may import './supabase', because the library would then load when the app starts.
 */
export async function getBackendClient(): Promise<Backend> {
  await firstScreenDrawn;
  return (await import('./supabase')).supabaseClient;
}
