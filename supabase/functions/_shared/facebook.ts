import type { Env } from './http.ts';

/** Sends a request to the app's page on Facebook. */
export const requestFacebook = (
  env: Env,
  path: string,
  { timeoutMs, ...request }: { method: string; body?: string; timeoutMs: number },
): Promise<Response> =>
  // Tests set another address.
  fetch(`${env.FACEBOOK_URL || 'https://graph.facebook.com/v23.0'}/${path}`, {
    headers: { authorization: `Bearer ${env.FACEBOOK_PAGE_TOKEN}`, 'content-type': 'application/json' },
    signal: AbortSignal.timeout(timeoutMs),
    ...request,
  });

/** A photo has an id of its own, besides that of the post which shows it. */
export type FacebookPost = { post_id: string; photo_id: string | null };

async function tryToDelete(env: Env, id: string, deadline: number): Promise<boolean> {
  const timeoutMs = deadline - Date.now();
  if (!env.FACEBOOK_PAGE_TOKEN || timeoutMs <= 0) return false;
  try {
    const response = await requestFacebook(env, id, { method: 'DELETE', timeoutMs });
    const { success, error } = await response.json();
    // Facebook answers with this error when somebody has deleted it before.
    return success === true || (error?.code === 100 && error.error_subcode === 33);
  } catch {
    return false;
  }
}

/** Deletes posts with their photos. The log names what is still there, for the owner of the page. */
export async function deletePosts(env: Env, posts: readonly FacebookPost[]): Promise<void> {
  // The app waits a minute for the deletion of an account.
  const deadline = Date.now() + 30_000;
  const waiting = [...posts];
  const kept: string[] = [];
  const deleteWaiting = async () => {
    for (let post = waiting.pop(); post; post = waiting.pop()) {
      for (const id of [post.post_id, post.photo_id]) {
        if (id && !(await tryToDelete(env, id, deadline))) kept.push(id);
      }
    }
  };
  await Promise.all(Array.from({ length: 50 }, deleteWaiting));
  // Supabase cuts a message after 10,000 characters.
  while (kept.length) console.error('Still on the Facebook page:', kept.splice(0, 100).join(' '));
}
