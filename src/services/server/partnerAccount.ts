import { loadStoredSession } from '@/services/lastPlayer';
import { SESSION_KEY } from '@/services/sessionKey';
import { sessionStorage } from '@/services/sessionStorage';

import { revokeSession } from './accounts';
import { getBackendClient } from './backend';
import { createConfirmationLink } from './confirmationLink';

/**
 * Partners have a separate sign-in page, but the same kind of account as players. The auth store is updated by the Supabase
 * client. The progress of a player on this phone is not changed.
 */
export async function signInPartner(email: string, password: string): Promise<string> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.auth.signInWithPassword({ email, password });
  if (error) throw error;
  return data.user.id;
}

/** Returns the id of the new partner, or the reason why they are not signed in. */
export async function signUpPartner(
  email: string,
  password: string,
): Promise<{ userId: string } | 'known' | 'unconfirmed'> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.auth.signUp({
    email,
    password,
    options: { data: { role: 'business' }, emailRedirectTo: await createConfirmationLink('partner') },
  });
  if (error?.message.includes('already registered') || error?.status === 422) return 'known';
  if (error) throw error;
  // For a registered email address the backend returns a user without identities, not an error.
  if (data.user?.identities?.length === 0) return 'known';
  return data.session ? { userId: data.session.user.id } : 'unconfirmed';
}

/** Reads the id from the stored session, so that it also works offline. */
export const getSignedInPartnerId = async (): Promise<string | undefined> =>
  (await loadStoredSession())?.user.id;

/** Removes the session from the phone first, so that signing out also works offline. */
export async function signOutPartner(): Promise<void> {
  const token = (await loadStoredSession())?.access_token;
  await sessionStorage.removeItem(SESSION_KEY);
  const supabase = await getBackendClient();
  await supabase.auth.signOut({ scope: 'local' });
  if (token) revokeSession(token).catch((error: unknown) => console.warn('Session not ended:', error));
}
