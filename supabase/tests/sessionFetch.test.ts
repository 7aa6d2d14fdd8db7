import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type TestContext, test } from 'node:test';
import { setImmediate } from 'node:timers/promises';

import { createClient, type SupabaseClient } from '@supabase/supabase-js';

import { createSessionFetch } from '@/services/server/sessionFetch';

/** Signs in at a server whose clock differs from the phone's: what has expired there is unknown to the client. */
async function signIn(t: TestContext) {
  const backend = { isExpired: (_token: string) => false, isAuthDown: false, hasEnded: false, renewals: -1 };
  const server = createServer((request, response) => {
    const answer = (status: number, body: object) => response.writeHead(status).end(JSON.stringify(body));
    const token = request.headers.authorization!.replace('Bearer ', '');
    if (request.url!.startsWith('/auth/')) {
      backend.renewals += 1;
      if (backend.isAuthDown) return answer(503, {});
      if (backend.hasEnded) return answer(request.url!.includes('logout') ? 403 : 400, {});
      const session = { access_token: `token ${backend.renewals}`, refresh_token: 'r', user: { id: 'ana' } };
      answer(200, { ...session, expires_in: 3600, expires_at: 1 });
    } else if (!backend.isExpired(token)) answer(200, []);
    else if (request.url!.startsWith('/storage/'))
      answer(400, { message: '"exp" claim timestamp check failed' });
    else answer(401, { message: 'JWT expired' });
  }).listen(0);
  t.after(() => server.close().closeAllConnections());
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  const client: SupabaseClient = createClient(`http://localhost:${port}`, 'key', {
    auth: { persistSession: false, autoRefreshToken: false },
    global: { fetch: createSessionFetch(() => client.auth) },
  });
  await client.auth.signInWithPassword({ email: 'ana@velmora.example', password: 'secret1' });
  return { client, backend };
}

test('a new session is not renewed when the clock of the phone is ahead', async (t) => {
  const { client, backend } = await signIn(t);
  assert.equal((await client.from('users').select()).error, null);
  assert.equal(backend.renewals, 0);
});

test('when the clock was set back, requests with the expired token are repeated after one renewal', async (t) => {
  const { client, backend } = await signIn(t);
  backend.isExpired = (token) => token === 'token 0';
  const answers = await Promise.all([
    client.from('users').select(),
    client.rpc('join_progress'),
    client.functions.invoke('chat', { body: {} }),
    client.storage.from('avatars').upload('a.png', new ArrayBuffer(8)),
  ]);
  assert.deepEqual(
    answers.map(({ error }) => error),
    [null, null, null, null],
  );
  assert.equal(backend.renewals, 1);
});

test('a session whose new token is refused too is not renewed again and again', async (t) => {
  const { client, backend } = await signIn(t);
  backend.isExpired = () => true;
  for (let request = 0; request < 3; request += 1) {
    assert.equal((await client.from('users').select()).error?.message, 'JWT expired');
  }
  assert.equal(backend.renewals, 1);
});

test('a player whose session cannot be renewed now stays signed in, and it is renewed later', async (t) => {
  const { client, backend } = await signIn(t);
  t.mock.timers.enable({ apis: ['setTimeout', 'Date'], now: Date.now() });
  backend.isExpired = (token) => token === 'token 0';
  backend.isAuthDown = true;
  let refusal: unknown;
  void client.rpc('join_progress').then(({ error }) => (refusal = error));
  // The client tries to renew the session for half a minute, and then not for a minute.
  for (; !refusal; await setImmediate()) if (backend.renewals) t.mock.timers.tick(50);
  t.mock.timers.tick(60_000);
  backend.isAuthDown = false;
  assert.equal((await client.rpc('join_progress')).error, null);
});

test('after hours without a network, requests fail at once, and succeed as soon as it is back', async (t) => {
  const { client, backend } = await signIn(t);
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() + 20 * 60 * 60 * 1000 });
  backend.isExpired = (token) => token !== 'token 1';
  const network = t.mock.method(globalThis, 'fetch', () => Promise.reject(new TypeError('no network')));
  assert.match((await client.rpc('join_progress')).error!.message, /no network/);
  assert.equal(network.mock.callCount(), 1);
  network.mock.restore();
  assert.equal((await client.rpc('join_progress')).error, null);
});

test('a session that has ended on the server is removed from the phone', async (t) => {
  const { client, backend } = await signIn(t);
  backend.isExpired = () => true;
  backend.hasEnded = true;
  assert.equal((await client.rpc('join_progress')).error?.message, 'JWT expired');
  assert.equal((await client.auth.getSession()).data.session, null);
});
