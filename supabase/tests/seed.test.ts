import assert from 'node:assert/strict';
import { test } from 'node:test';

import { DEMO_ACCOUNT, DEMO_PARTNER_ACCOUNT } from '@/data/demoAccount';

import { startTestBackend } from './setup';

const { guest } = startTestBackend({ demo: true });

test('the demo player can sign in and sees other players, venues and transfers', async () => {
  const client = await guest();
  const { data, error } = await client.auth.signInWithPassword(DEMO_ACCOUNT);
  assert.equal(error, null);
  const { data: own } = await client.from('users').select('*').eq('id', data.user!.id).single();
  assert.ok(own.xp > 3000 && own.visited_nto_ids.length === own.total_visits);

  const { count } = await client.from('players').select('id', { count: 'exact', head: true }).gt('xp', 0);
  assert.ok(count! >= 55);
  const venues = await client
    .from('businesses')
    .select('name, business_ratings(rating)')
    .eq('is_verified', true);
  assert.ok(
    venues.data!.length > 3 && venues.data!.every(({ business_ratings }) => business_ratings.length > 0),
  );
  const transfers = await client.from('point_transfers').select('id');
  assert.ok(transfers.data!.length >= 3);
});

test('the demo partner has an approved listing with photos and ratings', async () => {
  const client = await guest();
  const { data: login } = await client.auth.signInWithPassword(DEMO_PARTNER_ACCOUNT);
  const { data: house } = await client
    .from('businesses')
    .select('is_verified, business_photos(photo_url), business_ratings(rating)')
    .eq('owner_id', login.user!.id)
    .single();
  assert.ok(house!.is_verified && house!.business_photos.length > 2 && house!.business_ratings.length > 0);
});
