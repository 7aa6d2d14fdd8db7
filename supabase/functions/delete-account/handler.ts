import { requestBackend, type Caller, getCaller } from '../_shared/backend.ts';
import { type Env, createJsonHandler } from '../_shared/http.ts';

async function deleteFiles(env: Env, player: Caller) {
  // `own_files` returns at most 1,000 files.
  for (;;) {
    const files = await requestBackend<{ bucket: string; name: string }[]>(env, '/rest/v1/rpc/own_files', {
      body: {},
      token: player.token,
    });
    if (!files.length) return;
    for (const bucket of new Set(files.map((file) => file.bucket))) {
      const prefixes = files.filter((file) => file.bucket === bucket).map((file) => file.name);
      await requestBackend(env, `/storage/v1/object/${bucket}`, { method: 'DELETE', body: { prefixes } });
    }
  }
}

/**
 * Deletes the caller's pictures, then the login with all rows. Errors have the status 200: the client library hides the
 * message of any other response, and the player should read it.
 */
export const handler = createJsonHandler('delete-account', 1_000, async (_, request, env) => {
  const player = await getCaller(request, env);
  if (!player) return { error: 'Сесията е изтекла. Влез отново и опитай пак.' };
  try {
    await deleteFiles(env, player);
    await requestBackend(env, '/rest/v1/rpc/delete_account', { body: {}, token: player.token });
    return { success: true };
  } catch (error) {
    console.error('[delete-account]', (error as Error).message);
    return { error: 'Профилът не беше изтрит. Опитай отново след малко.' };
  }
});
