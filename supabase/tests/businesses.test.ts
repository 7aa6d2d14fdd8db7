import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';

import { startTestBackend, type Player } from './setup';

const { guest, player, sql } = startTestBackend();

const LISTING = {
  name: 'Механа „При извора"',
  type: 'traditional',
  city: 'Копривщица',
  address: 'ул. Първа 1',
};

async function register({ id, client }: Player, more: Record<string, unknown> = {}) {
  const { data, error } = await client
    .from('businesses')
    .insert({ owner_id: id, nto_id: 103, ...LISTING, ...more })
    .select()
    .single();
  return { listing: data, error };
}

const venues = async () => {
  const { data, error } = await (
    await guest()
  )
    .from('businesses')
    .select('*, business_photos(photo_url, sort_order), business_ratings(rating)')
    .eq('nto_id', 103)
    .eq('is_active', true)
    .eq('is_verified', true);
  assert.equal(error, null);
  return data!;
};

test('shows a listing only after it was approved, whatever its owner writes', async () => {
  const [owner, rival] = [await player(), await player()];
  const { listing } = await register(owner, { is_verified: true });
  assert.equal(listing.is_verified, false);
  await owner.client
    .from('businesses')
    .update({ is_verified: true, owner_id: rival.id, phone: '+359 2 000 000' })
    .eq('id', listing.id);
  const { data: own } = await owner.client
    .from('businesses')
    .select('*')
    .eq('owner_id', owner.id)
    .maybeSingle();
  assert.deepEqual([own.is_verified, own.phone], [false, '+359 2 000 000']);
  assert.deepEqual(await venues(), []);
  assert.ok((await register(owner)).error, 'one listing an account');

  await owner.client
    .from('business_photos')
    .insert({ business_id: listing.id, photo_url: '/1.jpg', sort_order: 0 });
  await sql('update businesses set is_verified = true where id = $1', [listing.id]);
  const [venue] = await venues();
  assert.deepEqual(
    [venue.name, venue.business_photos],
    [LISTING.name, [{ photo_url: '/1.jpg', sort_order: 0 }]],
  );
});

test('needs a new approval when a relevant column of a listing changes', async () => {
  const [owner, rival] = [await player(), await player()];
  const { listing } = await register(owner, { description: 'Край реката' });
  const changed = async ({ client }: Player, changes: Record<string, unknown>) => {
    await sql('update businesses set is_verified = true where id = $1', [listing.id]);
    const { data } = await client.from('businesses').update(changes).eq('id', listing.id).select();
    const [row] = await sql<{ is_verified: boolean }>('select is_verified from businesses where id = $1', [
      listing.id,
    ]);
    return { rows: data?.length, isVerified: row!.is_verified };
  };
  const kept = { name: LISTING.name, type: LISTING.type, description: 'Край реката', nto_id: 103 };
  const quiet = { phone: '+359 000 1', discount_percent: 25, hero_image_url: '/logo.jpg', is_active: true };
  assert.deepEqual(await changed(owner, { ...kept, ...quiet }), { rows: 1, isVerified: true });
  for (const change of [
    { name: 'Казино' },
    { type: 'bar' },
    { nto_id: 1 },
    { address: 'ул. Втора 2' },
    { description: null },
    { description: 'Друго', is_verified: true },
  ]) {
    assert.deepEqual(await changed(owner, change), { rows: 1, isVerified: false }, JSON.stringify(change));
  }
  assert.deepEqual(await changed(rival, { name: 'Чуждо' }), { rows: 0, isVerified: true });
});

test('copies one rating of each player to the partner, without a name', async () => {
  const [owner, guestOne, guestTwo] = [await player(), await player(), await player()];
  const { listing } = await register(owner);
  const rate = ({ id, client }: Player, rating: number) =>
    client
      .from('restaurant_ratings')
      .upsert(
        { restaurant_slug: listing.id, user_id: id, rating, updated_at: new Date().toISOString() },
        { onConflict: 'restaurant_slug,user_id' },
      );
  for (const [who, stars] of [
    [guestOne, 2],
    [guestOne, 4],
    [guestTwo, 5],
    [owner, 5],
  ] as const) {
    assert.equal((await rate(who, stars)).error, null);
  }
  const { data } = await owner.client.rpc('get_business_avg_rating', { p_business_id: listing.id });
  assert.deepEqual(data, [{ avg_rating: 4.5, rating_count: 2 }]);

  // The ids of players and listings are public, so the id of a rating must not be computable from them.
  const { data: ratings } = await owner.client.from('business_ratings').select('id');
  const guessed = createHash('md5').update(`${listing.id}${guestOne.id}`).digest('hex');
  assert.ok(ratings!.every(({ id }) => id.replaceAll('-', '') !== guessed));
});

test('allows six photos in a gallery', async () => {
  const owner = await player();
  const { listing } = await register(owner);
  const add = (sort_order: number) =>
    owner.client.from('business_photos').insert({ business_id: listing.id, photo_url: '/a.jpg', sort_order });
  for (let order = 0; order < 6; order += 1) assert.equal((await add(order)).error, null);
  assert.ok((await add(6)).error);
});
