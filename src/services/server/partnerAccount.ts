import { storedSession } from '@/services/lastPlayer';
import { SESSION_KEY } from '@/services/sessionKey';
import { sessionStorage } from '@/services/sessionStorage';

import { endSession } from './accounts';
import { backend } from './backend';

/**
 * Partners come in by a door of their own, with an account like everybody's. The session store hears of it from the
 * client. What a traveller has won on this phone stays there.
 */
export async function signInPartner(email: string, password: string): Promise<string> {
  const supabase = await backend();
  const { data, error } = await supabase.auth.signInWithPassword({ email, password });
  if (error) throw error;
  return data.user.id;
}

/** The new partner's id if they are in at once, else why not: the address is known, or has to be confirmed first. */
export async function signUpPartner(
  email: string,
  password: string,
): Promise<{ userId: string } | 'known' | 'unconfirmed'> {
  const supabase = await backend();
  const { data, error } = await supabase.auth.signUp({
    email,
    password,
    options: { data: { role: 'business' } },
  });
  if (error?.message.includes('already registered') || error?.status === 422) return 'known';
  if (error) throw error;
  // The backend does not tell strangers which addresses it knows: a taken one comes back without identities.
  if (data.user?.identities?.length === 0) return 'known';
  return data.session ? { userId: data.session.user.id } : 'unconfirmed';
}

/** As the phone remembers it, so that a partner without a network is still one. */
export const signedInPartner = async (): Promise<string | undefined> => (await storedSession())?.user.id;

/** The session leaves the phone before the backend is told: a lost network keeps nobody signed in. */
export async function signOutPartner(): Promise<void> {
  const token = (await storedSession())?.access_token;
  await sessionStorage.removeItem(SESSION_KEY);
  const supabase = await backend();
  await supabase.auth.signOut({ scope: 'local' });
  if (token) endSession(token).catch((error: unknown) => console.warn('Session not ended:', error));
}
