import type { User } from '@supabase/supabase-js';

import { DEFAULT_PLAYER_NAME } from '@/rules/player';

import { getBackendClient } from './backend';

/** Null when the user has no row. A failed request throws. */
export async function loadUserRow<Row>(userId: string): Promise<Row | null> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.from('users').select('*').eq('id', userId).maybeSingle();
  if (error) throw new Error(error.message);
  return data as Row | null;
}

/** Normally the server creates the row at registration. This is for accounts whose row is missing. */
export async function createUserRow<Row>(user: User): Promise<Row | null> {
  const metadata = user.user_metadata ?? {};
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('users')
    .upsert(
      {
        id: user.id,
        email: user.email ?? '',
        display_name: metadata.full_name || metadata.name || DEFAULT_PLAYER_NAME,
        avatar_url: metadata.avatar_url || metadata.picture || null,
      },
      { onConflict: 'id' },
    )
    .select()
    .maybeSingle();
  if (error) throw new Error(error.message);
  return data as Row | null;
}

/** Opens Facebook's sign-in page and returns the tokens, or null when the player cancels. */
export async function openFacebookSignIn(): Promise<{ access_token: string; refresh_token: string } | null> {
  const [{ createURL }, { openAuthSessionAsync }, supabase] = await Promise.all([
    import('expo-linking'),
    import('expo-web-browser'),
    getBackendClient(),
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
  const hashParams = new URLSearchParams(hash.slice(1));
  const access_token = hashParams.get('access_token');
  if (access_token) return { access_token, refresh_token: hashParams.get('refresh_token') ?? '' };
  const errorCode = hashParams.get('error') ?? searchParams.get('error');
  // `access_denied` means that the player refused, which is not an error.
  if (errorCode && errorCode !== 'access_denied') throw new Error(`Facebook: ${errorCode}`);
  return null;
}

/** Ends the session on the backend. It needs the token, because the phone has already removed the session. */
export async function revokeSession(token: string): Promise<{ error: Error | null }> {
  const supabase = await getBackendClient();
  const { error } = await supabase.auth.admin.signOut(token);
  const isAlreadySignedOut = [401, 403, 404].includes(error?.status ?? 0);
  return { error: isAlreadySignedOut ? null : error };
}

/** The backend deletes the account to which the session token belongs. */
export async function requestAccountDeletion(): Promise<void> {
  const supabase = await getBackendClient();
  const { data } = await supabase.auth.getSession();
  if (!data.session?.access_token) throw new Error('Not authenticated');
  const response = await supabase.functions.invoke('delete-account', { body: {} });
  const errorText: unknown = response.data?.error;
  if (response.error || errorText) {
    throw new Error(String(errorText || response.error?.message || 'Failed to delete account'));
  }
}
