import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import * as fc from 'fast-check';

import { FakeAccountServer } from '@/testing/fakeAccountServer';

import { NTO_TO_PLACE_ID } from '../../src/data/sites/placeIds';
import { getSiteById } from '../../src/data/sites';
import { startTestBackend, type Player } from './setup';

const { player, sql } = startTestBackend();

interface Report {
  xp?: number;
  visited?: number[];
  claimed?: string[];
  credits?: { id: string; xp: number }[];
}

const joining = (id: string, { xp = 0, visited = [], claimed = [], credits = [] }: Report) => ({
  p_user_id: id,
  p_xp: xp,
  p_visited: visited,
  p_claimed: claimed,
  p_credits: credits,
  p_list_paid: true,
});

async function join({ id, client }: Player, report: Report) {
  const { data, error } = await client.rpc('join_progress', joining(id, report));
  if (error) throw error;
  return data;
}

const checkingIn = (id: string, siteId: number, creditId: string) => {
  const { latitude, longitude } = getSiteById(siteId)!;
  return {
    p_user_id: id,
    p_place_id: NTO_TO_PLACE_ID[siteId],
    p_user_lat: latitude,
    p_user_lng: longitude,
    p_credit_id: creditId,
  };
};

test('pays a credit once when it is reported twice, and adds the credits of two phones', async () => {
  const ana = await player();
  const credits = [
    { id: 'a', xp: 50 },
    { id: 'b', xp: 15 },
  ];
  await join(ana, { credits, visited: [5] });
  assert.deepEqual(await join(ana, { credits, visited: [6], claimed: ['pirin'] }), {
    xp: 65,
    visited_nto_ids: [5, 6],
    claimed_group_bonuses: ['pirin'],
    paid: [],
  });
  assert.equal((await join(ana, { credits: [{ id: 'c', xp: 30 }] })).xp, 95);
  const { data } = await ana.client.from('players').select('total_visits').eq('id', ana.id).single();
  assert.equal(data!.total_visits, 2);
});

test('ignores invalid values in a report', async () => {
  const ana = await player();
  const nonsense = {
    xp: NaN,
    visited: [5, 900],
    credits: [
      { id: 'a', xp: -5 },
      { id: 'b', xp: 1e9 },
      { id: '', xp: 5 },
    ],
  };
  assert.deepEqual(await join(ana, nonsense), {
    xp: 10000,
    visited_nto_ids: [5],
    claimed_group_bonuses: [],
    paid: [],
  });
});

test('keeps a purchase when a phone sends older values', async () => {
  const ana = await player();
  const write = (cards: string[], spent: number) =>
    ana.client
      .from('users')
      .update({ shop_purchased_cards: cards, shop_spent_points: spent })
      .eq('id', ana.id)
      .select('shop_purchased_cards, shop_spent_points')
      .single();
  await write(['evridika'], 2000);
  const { data } = await write(['spartak'], 500);
  assert.deepEqual(data, { shop_purchased_cards: ['evridika', 'spartak'], shop_spent_points: 2000 });
});

test('pays a first visit once when two phones report it', async () => {
  const ana = await player();
  await ana.client.rpc('perform_checkin', checkingIn(ana.id, 64, 'a'));
  const credits = [
    { id: 'b', xp: 30 },
    { id: 'first-visit:64', xp: 220 },
  ];
  assert.deepEqual(await join(ana, { credits, visited: [64] }), {
    xp: 280,
    visited_nto_ids: [64],
    claimed_group_bonuses: [],
    paid: ['first-visit:64'],
  });
});

test('the query in docs/deploy.md shows which points come from visits', async () => {
  const [traveller, child, cheat] = [await player(), await player(), await player()];
  for (const site of [1, 64])
    await traveller.client.rpc('perform_checkin', checkingIn(traveller.id, site, `visit:${site}:x`));
  await join(child, {
    credits: [
      { id: 'task:64:0', xp: 25 },
      { id: 'venue:yastreb', xp: 100 },
    ],
  });
  await join(cheat, {
    visited: [1, 2, 3],
    credits: [
      { id: 'x', xp: 50_000 },
      { id: 'y', xp: 50_000 },
    ],
  });
  const [, query] = /```sql\n(select[^`]*)```/.exec(readFileSync('docs/deploy.md', 'utf8'))!;
  const rows = await sql<Record<string, unknown>>(query!.replace(';', ''));
  // The other rows are players of other tests.
  const [first, ...others] = rows.map((row) => Object.values(row).slice(1).map(Number));
  assert.deepEqual(
    [first, ...others.filter(([points]) => points === 300 || points === 125)],
    [
      [20_000, 3, 0, 0, 20_000, 10_000],
      [300, 2, 2, 300, 0, 220],
      [125, 0, 0, 0, 125, 100],
    ],
  );
});

test('refuses to report progress for another player', async () => {
  const [ana, boris] = [await player(), await player()];
  await assert.rejects(join({ ...ana, id: boris.id }, { credits: [{ id: 'a', xp: 50 }] }));
});

test('the fake server of the store tests answers like the real one', async () => {
  const ana = await player();
  const id = fc.constantFrom('a', 'b', 'first-visit:2', 'badge:v-1');
  const site = fc.constantFrom(1, 2, 64);
  const call = fc.oneof(
    fc.record({
      name: fc.constant('join_progress'),
      values: fc
        .record({
          xp: fc.nat(600),
          visited: fc.uniqueArray(site).map((sites) => sites.sort((a, b) => a - b)),
          claimed: fc.subarray(['pirin']),
          credits: fc.uniqueArray(fc.record({ id, xp: fc.nat(300) }), { selector: (credit) => credit.id }),
        })
        .map((report) => joining(ana.id, report)),
    }),
    fc.record({
      name: fc.constant('perform_checkin'),
      values: fc.tuple(site, id).map(([siteId, creditId]) => checkingIn(ana.id, siteId, creditId)),
    }),
  );
  await fc.assert(
    fc.asyncProperty(fc.array(call, { maxLength: 8 }), async (calls) => {
      await sql('delete from private.credits');
      await sql('delete from private.checkins');
      await sql(`update users set xp = 0, visited_nto_ids = '{}', claimed_group_bonuses = '{}'`);
      const fake = new FakeAccountServer();
      fake.add(ana.id);
      for (const { name, values } of calls) {
        const { data } = await ana.client.rpc(name, values);
        assert.deepEqual(data, (await fake.rpc(name, values)).data);
      }
    }),
    { numRuns: Number(process.env.JOURNEYS ?? 60) },
  );
});
