import assert from 'node:assert/strict';
import { test } from 'node:test';

import { backendForTests, type Player } from './setup';

const { player, sql } = backendForTests();

const send = async (from: Player, to: string, amount: number, message: string | null = null) => {
  const { data, error } = await from.client.rpc('transfer_points', {
    p_sender_id: from.id,
    p_receiver_id: to,
    p_amount: amount,
    p_message: message,
  });
  assert.equal(error, null);
  return data.success ? 'sent' : data.error;
};
const give = (to: Player, xp: number) => sql('update users set xp = $2 where id = $1', [to.id, xp]);

test('points reach the other player, and both see the transfer', async () => {
  const [ana, boris] = [await player({ name: 'Ана' }), await player({ name: 'Борис' })];
  await give(ana, 100);
  assert.equal(await send(ana, boris.id, 80, 'За черпене'), 'sent');
  assert.equal(await send(ana, boris.id, 50), 'Нямате достатъчно точки.');
  assert.equal(await send(boris, ana.id, 60), 'sent', 'received points can be sent on');

  const history = () =>
    boris.client
      .from('point_transfers')
      .select(
        `id, sender_id, receiver_id, amount, message, created_at,
         sender:players!point_transfers_sender_id_fkey(display_name, avatar_url),
         receiver:players!point_transfers_receiver_id_fkey(display_name, avatar_url)`,
      )
      .or(`sender_id.eq.${boris.id},receiver_id.eq.${boris.id}`)
      .order('created_at', { ascending: false })
      .limit(50);
  const { data, error } = await history();
  assert.equal(error, null);
  assert.deepEqual(
    data!.map(({ amount, message, sender, receiver }) => ({ amount, message, sender, receiver })),
    [
      [60, null, 'Борис', 'Ана'],
      [80, 'За черпене', 'Ана', 'Борис'],
    ].map(([amount, message, from, to]) => ({
      amount,
      message,
      sender: { display_name: from, avatar_url: null },
      receiver: { display_name: to, avatar_url: null },
    })),
  );

  // Somebody who leaves takes the name along, not the other side's history.
  await ana.client.rpc('delete_account');
  const left = (await history()).data!;
  assert.deepEqual([left.length, left[0]!.receiver, left[1]!.sender], [2, null, null]);
});

test('each refusal says why', async () => {
  const [ana, boris] = [await player(), await player()];
  await give(ana, 6000);
  const nobody = '00000000-0000-4000-8000-000000000000';
  assert.equal(await send(ana, boris.id, 49), 'Минимален трансфер: 50 точки.');
  assert.equal(await send(ana, boris.id, 5001), 'Максимален трансфер: 5000 точки.');
  assert.equal(await send(ana, ana.id, 50), 'Не можете да изпращате точки на себе си.');
  assert.equal(await send(ana, nobody, 50), 'Получателят не е намерен.');
  assert.equal(await send({ ...ana, id: boris.id }, ana.id, 50), 'Трябва да сте влезли в профила си.');

  for (let sent = 0; sent < 10; sent += 1) assert.equal(await send(ana, boris.id, 50), 'sent');
  assert.equal(await send(ana, boris.id, 50), 'Достигнат дневен лимит от 10 трансфера.');
  await sql(`update point_transfers set created_at = created_at - interval '1 day'`);
  assert.equal(await send(ana, boris.id, 50), 'sent');
});
