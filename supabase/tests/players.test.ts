import assert from 'node:assert/strict';
import { test } from 'node:test';

import { backendForTests } from './setup';

const { guest, player, sql } = backendForTests();

test('a new player has a row with the name typed at registration', async () => {
  const ana = await player({ display_name: 'Ана' });
  const { data, error } = await ana.client.from('users').select('*').eq('id', ana.id).single();
  assert.equal(error, null);
  assert.equal(data.display_name, 'Ана');
  const { data: seen, error: e2 } = await guest().from('players').select('*').eq('id', ana.id).single();
  assert.equal(e2, null);
  assert.deepEqual(seen, {});
  await sql('select 1');
});
