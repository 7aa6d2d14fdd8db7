import assert from 'node:assert/strict';
import { test } from 'node:test';

import { XP_REWARDS } from '../../src/data/levels';
import { NTO_TO_PLACE_ID } from '../../src/data/sites/placeIds';
import { getSiteById } from '../../src/data/sites';
import { getCheckinXP, CHECKIN_ERRORS } from '../../src/rules/checkin';

import { startTestBackend, type Player } from './setup';

const { guest, player, sql } = startTestBackend();

/** Checks in at this distance north of a site. */
const checkIn = async ({ id, client }: Pick<Player, 'id' | 'client'>, siteId: number, metres = 0) => {
  const site = getSiteById(siteId)!;
  const { data, error } = await client.rpc('perform_checkin', {
    p_user_id: id,
    p_place_id: NTO_TO_PLACE_ID[siteId],
    p_user_lat: site.latitude + metres / 111_195,
    p_user_lng: site.longitude,
  });
  return { ...data, failed: Boolean(error) };
};

test('pays the same for a first visit as the phone, and more at a UNESCO site', async () => {
  const ana = await player();
  const plain = getCheckinXP(1, true);
  const unesco = getCheckinXP(64, true);
  assert.ok(unesco > plain);
  const first = await checkIn(ana, 1);
  assert.deepEqual([first.success, first.xp_earned, first.is_first_visit], [true, plain, true]);
  const second = await checkIn(ana, 64);
  assert.deepEqual([second.xp_earned, second.total_xp], [unesco, plain + unesco]);
  assert.deepEqual(second.visited_nto_ids, [1, 64]);
  const { data } = await ana.client.from('users').select('*').eq('id', ana.id).single();
  assert.deepEqual([data.visited_nto_ids, data.total_visits], [[1, 64], 2]);
});

test('accepts check-ins up to the same distance as the phone', async () => {
  const ana = await player();
  const { MAX_CHECKIN_DISTANCE: limit } = XP_REWARDS;
  const answer = await checkIn(ana, 1, limit + 0.5);
  assert.equal(answer.success, false);
  assert.equal(answer.error, CHECKIN_ERRORS.tooFar(answer.distance));
  assert.equal(Math.round(answer.distance * 2), limit * 2 + 1);
  const [row] = await sql('select xp, visited_nto_ids from users where id = $1', [ana.id]);
  assert.deepEqual(row, { xp: 0, visited_nto_ids: [] });
  assert.equal((await checkIn(ana, 1, limit - 0.5)).success, true);
});

test('pays nothing for a repeated visit on the same day, and a plain visit on the next', async () => {
  const ana = await player();
  await checkIn(ana, 13);
  await sql(`update users set visited_nto_ids = '{}' where id = $1`, [ana.id]);
  const again = await checkIn(ana, 13);
  assert.deepEqual(
    [again.success, again.xp_earned, again.total_xp, again.is_first_visit],
    [true, 0, 250, false],
  );

  await sql(`update private.checkins set created_at = created_at - interval '1 day' where user_id = $1`, [
    ana.id,
  ]);
  assert.equal((await checkIn(ana, 13)).xp_earned, XP_REWARDS.VISIT);
});

test('returns refusals, and raises an error only for a wrong session', async () => {
  const [ana, boris] = [await player(), await player()];
  const call = (place: string, lat: number | null) =>
    ana.client.rpc('perform_checkin', {
      p_user_id: ana.id,
      p_place_id: place,
      p_user_lat: lat,
      p_user_lng: 23,
    });
  for (const [place, lat] of [
    [NTO_TO_PLACE_ID[1001]!, 42],
    [NTO_TO_PLACE_ID[1]!, null],
    [NTO_TO_PLACE_ID[1]!, 91],
  ] as const) {
    const { data, error } = await call(place, lat);
    assert.deepEqual([error, data.success, typeof data.error], [null, false, 'string']);
  }

  assert.equal((await checkIn({ id: boris.id, client: ana.client }, 1)).failed, true, 'as another player');
  assert.equal((await checkIn({ id: ana.id, client: await guest() }, 1)).failed, true, 'as a guest');
});
