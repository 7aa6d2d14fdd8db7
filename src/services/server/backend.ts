import type { SupabaseClient } from '@supabase/supabase-js';

import { firstScreenDrawn } from '@/services/firstScreen';

import type { Database } from './database.types';

export type Backend = SupabaseClient<Database>;

/**
 * The one backend client. It is large, so it loads when somebody first asks for it and never at the top
 * of a module: that keeps it out of the way of the first screen. Nothing else may import './supabase'.
 */
export async function backend(): Promise<Backend> {
  await firstScreenDrawn;
  return (await import('./supabase')).supabase;
}
