import type { User } from '@supabase/supabase-js';

import { DEFAULT_NAME } from '@/rules/player';

import { backend } from './backend';

/** The whole row of a player, or null when there is none. A read that failed is an error, never a missing row. */
export async function loadRow<Row>(userId: string): Promise<Row | null> {
  const supabase = await backend();
  const { data, error } = await supabase.from('users').select('*').eq('id', userId).maybeSingle();
  if (error) throw new Error(error.message);
  return data as Row | null;
}

/** The server makes the row at registration; this is for an account whose row went missing. */
export async function createRow<Row>(user: User): Promise<Row | null> {
  const about = user.user_metadata ?? {};
  const supabase = await backend();
  const { data, error } = await supabase
    .from('users')
    .upsert(
      {
        id: user.id,
        email: user.email ?? '',
        display_name: about.full_name || about.name || DEFAULT_NAME,
        avatar_url: about.avatar_url || about.picture || null,
      },
      { onConflict: 'id' },
    )
    .select()
    .maybeSingle();
  if (error) throw new Error(error.message);
  return data as Row | null;
}

/** Opens the provider's page and brings back the tokens, or null when the player closed it. */
export async function askFacebook(): Promise<{ access_token: string; refresh_token: string } | null> {
  const [{ createURL }, { openAuthSessionAsync }, supabase] = await Promise.all([
    import('expo-linking'),
    import('expo-web-browser'),
    backend(),
  ]);
  const redirectTo = createURL('auth/callback');
  const { data, error } = await supabase.auth.signInWithOAuth({
    provider: 'facebook',
    options: { redirectTo, skipBrowserRedirect: true },
  });
  if (error) throw error;
  if (!data?.url) throw new Error('No OAuth URL returned');
  const result = await openAuthSessionAsync(data.url, redirectTo);
  if (result.type !== 'success' || !result.url) return null;
  const { hash, searchParams } = new URL(result.url);
  const answer = new URLSearchParams(hash.slice(1));
  const access_token = answer.get('access_token');
  if (access_token) return { access_token, refresh_token: answer.get('refresh_token') ?? '' };
  const refusal = answer.get('error') ?? searchParams.get('error');
  // A no to the provider's question is the player's own. Anything else went wrong, and is said.
  if (refusal && refusal !== 'access_denied') throw new Error(`Facebook: ${refusal}`);
  return null;
}

/** Ends the session on the backend. The phone has forgotten it by then, so the token comes along. */
export async function endSession(token: string): Promise<{ error: Error | null }> {
  const supabase = await backend();
  const { error } = await supabase.auth.admin.signOut(token);
  // Whoever is unknown there is signed out already.
  return { error: error && [401, 403, 404].includes(error.status ?? 0) ? null : error };
}

/** The person is the token's: the call names nobody. Failures come back as a field of the answer. */
export async function askForDeletion(): Promise<void> {
  const supabase = await backend();
  const { data } = await supabase.auth.getSession();
  if (!data.session?.access_token) throw new Error('Not authenticated');
  const answer = await supabase.functions.invoke('delete-account', { body: {} });
  const refusal: unknown = answer.data?.error;
  if (answer.error || refusal) {
    throw new Error(String(refusal || answer.error?.message || 'Failed to delete account'));
  }
}
