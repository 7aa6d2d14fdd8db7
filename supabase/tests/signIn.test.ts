import assert from 'node:assert/strict';
import { test } from 'node:test';

import { startTestBackend } from './setup';

const { guest, player, starting } = startTestBackend();

test('returns the errors by which the app explains a failed sign-in or registration', async () => {
  const { email } = await player();
  const { auth } = await guest();
  const wrong = await auth.signInWithPassword({ email, password: 'secret2' });
  assert.match(wrong.error!.message, /Invalid login/);

  const known = await auth.signUp({ email, password: 'secret1' });
  assert.ok(
    known.error ? /already registered/.test(known.error.message) : known.data.user!.identities!.length === 0,
  );
  const weak = await auth.signUp({ email: 'new@velmora.example', password: '12345' });
  assert.equal(weak.error?.code, 'weak_password');
});

test('the local Facebook sign-in has one account for each name, and redirects only to the app', async () => {
  const { url } = await starting;
  const client = await guest();
  const signIn = async (redirectTo: string) => {
    const { data } = await client.auth.signInWithOAuth({
      provider: 'facebook',
      options: { redirectTo, skipBrowserRedirect: true },
    });
    assert.ok(data.url!.startsWith(`${url}/auth/v1/authorize`));
    return fetch(data.url!, {
      method: 'POST',
      body: new URLSearchParams({ name: 'Иван' }),
      redirect: 'manual',
    });
  };

  const ids = [];
  for (let time = 0; time < 2; time += 1) {
    const location = (await signIn('velmora://auth/callback')).headers.get('location')!;
    assert.ok(location.startsWith('velmora://auth/callback#'));
    const tokens = new URLSearchParams(location.split('#')[1]);
    const { data } = await client.auth.setSession({
      access_token: tokens.get('access_token')!,
      refresh_token: tokens.get('refresh_token')!,
    });
    const { data: row } = await client.from('users').select('id, display_name').single();
    assert.equal(row!.display_name, 'Иван');
    ids.push(data.user!.id);
  }
  assert.equal(ids[0], ids[1]);
  assert.equal((await signIn('https://example.com')).status, 400);
});
