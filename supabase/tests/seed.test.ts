import assert from 'node:assert/strict';
import { test } from 'node:test';

import { DEMO_ACCOUNT, DEMO_PARTNER_ACCOUNT } from '@/data/demoAccount';
import { BADGE_XP } from '@/data/levels';
import { findNewBadges } from '@/rules/checkinUnlocks';

import { startTestBackend } from './setup';

const { guest, sql } = startTestBackend({ demo: true });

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

test('the badges of the demo player are paid, so that a check-in does not pay them again', async () => {
  const [player] = await sql<{ id: string; xp: number; visited_nto_ids: number[] }>(
    'select users.* from public.users join auth.users login using (id) where login.email = $1',
    [DEMO_ACCOUNT.email],
  );
  const { id, xp, visited_nto_ids } = player!;
  const progress = {
    visitedIds: new Set(visited_nto_ids),
    visitTimestamps: {},
    totalXP: xp,
    completedTasks: [],
  };
  const badges = findNewBadges({ ...progress, visitedIds: new Set() }, progress);
  const paid = await sql<{ id: string; xp: number }>(
    'select id, xp from private.credits where user_id = $1',
    [id],
  );
  const xpByReward = new Map(paid.map((credit) => [credit.id, credit.xp]));
  assert.ok(badges.length > 10);
  for (const badge of badges)
    assert.equal(xpByReward.get(`badge:${badge.id}`), BADGE_XP[badge.rarity], badge.id);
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
