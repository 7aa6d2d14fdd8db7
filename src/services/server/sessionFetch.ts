import type { SupabaseClient } from '@supabase/supabase-js';

import { createTaskQueue } from '@/services/tasks';

import { fetchWithTimeout } from './fetchWithTimeout';

/** The storage of a hosted project answers 400 where all other services answer 401. */
const isTokenRefused = async (response: Response): Promise<boolean> =>
  response.status === 401 ||
  (response.status === 400 && (await response.clone().text()).includes('claim timestamp check failed'));

/** Seconds since 1970, in the year 2286. */
const NEVER = 9_999_999_999;

/**
 * Creates the `fetch` of the backend client. It renews a session when the server refuses its token. The client would do so
 * by the phone's clock, which may be hours wrong. Without a network it would also hold all requests back for half a minute,
 * and then send them without the session for another minute, even if the network is back.
 */
export function createSessionFetch(getAuth: () => SupabaseClient['auth']): typeof fetch {
  const enqueue = createTaskQueue();
  let lastRenewal = { oldToken: '', newToken: '' };

  /** Undefined for guests, after a sign-out, and when the session cannot be renewed now. */
  async function replaceToken(token: string): Promise<string | undefined> {
    // Several requests were refused at once, and one of them has renewed the session.
    if (token === lastRenewal.oldToken) return lastRenewal.newToken;
    // A token that is refused although it is new would be renewed without end.
    if (token === lastRenewal.newToken) return undefined;
    const { session } = (await getAuth().getSession()).data;
    if (session?.access_token !== token) return undefined;
    const { data, error } = await getAuth().refreshSession(session);
    // The session has ended on the server. The client keeps it, because it does not know that the token has expired.
    if (error && [400, 401, 403].includes(error.status ?? 0)) await getAuth().signOut({ scope: 'local' });
    const renewed = data.session;
    if (renewed) lastRenewal = { oldToken: token, newToken: renewed.access_token };
    return renewed?.access_token;
  }

  return async (input, init) => {
    const response = await fetchWithTimeout(input, init);
    if (String(input).includes('/auth/v1/')) {
      const text = (await response.text()).replace(/"(expires_at|expires_in)":\s*\d+/g, `"$1":${NEVER}`);
      return new Response(text || null, response);
    }
    const headers = new Headers(init?.headers);
    const token = headers.get('authorization')?.replace('Bearer ', '');
    if (!token || !(await isTokenRefused(response))) return response;
    const newToken = await enqueue(() => replaceToken(token));
    if (!newToken) return response;
    headers.set('authorization', `Bearer ${newToken}`);
    return fetchWithTimeout(input, { ...init, headers });
  };
}
