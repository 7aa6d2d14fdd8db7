import type { SupabaseClient } from '@supabase/supabase-js';

import { createTaskQueue } from '@/services/tasks';

import { fetchWithTimeout } from './fetchWithTimeout';

/** The storage of a hosted project answers 400 where all other services answer 401. */
const isTokenRefused = async (response: Response): Promise<boolean> =>
  response.status === 401 ||
  (response.status === 400 && (await response.clone().text()).includes('claim timestamp check failed'));

/**
 * Creates the `fetch` of the backend client. The client decides by the phone's clock when to renew a session, but that clock
 * may be hours wrong, and travellers set it by hand.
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
    const renewed = (await getAuth().refreshSession(session)).data.session;
    if (renewed) lastRenewal = { oldToken: token, newToken: renewed.access_token };
    return renewed?.access_token;
  }

  return async (input, init) => {
    const response = await fetchWithTimeout(input, init);
    if (String(input).includes('/auth/v1/')) {
      // Without the server's time of expiry, the client counts `expires_in` from now.
      const text = (await response.text()).replace(/"expires_at":\s*\d+/, '"expires_at":null');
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
