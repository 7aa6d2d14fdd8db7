import type { SupabaseClient } from '@supabase/supabase-js';

export type Backend = SupabaseClient;

/**
 * The one backend client. It is large, so it loads when somebody first asks for it and never at the top
 * of a module: that keeps it out of the way of the first screen. Nothing else may import './supabase'.
 */
export function backend(): Promise<Backend> {
  return import('./supabase').then((module) => module.supabase);
}
