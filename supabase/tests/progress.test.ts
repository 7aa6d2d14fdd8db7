import assert from 'node:assert/strict';
import { test } from 'node:test';

import { createCatalogueSql } from '../../scripts/catalogue-sql';
import { NTO_TO_PLACE_ID } from '../../src/data/sites/placeIds';

import { startTestBackend } from './setup';

const { player, sql } = startTestBackend();

test('an action at a place pays once and leads to the next tier', async () => {
  const { id, client } = await player();
  const act = async (type: string) =>
    (
      await client.rpc('record_place_action', {
        p_user_id: id,
        p_place_id: NTO_TO_PLACE_ID[5],
        p_action_type: type,
      })
    ).data;

  assert.deepEqual(await act('answer_quiz'), {
    success: true,
    points_earned: 15,
    total_points: 15,
    current_tier: 1,
  });
  assert.deepEqual(await act('answer_quiz'), {
    success: true,
    points_earned: 0,
    total_points: 15,
    current_tier: 1,
  });
  assert.deepEqual(await act('read_story'), {
    success: true,
    points_earned: 5,
    total_points: 20,
    current_tier: 2,
  });
  assert.equal((await act('fly')).success, false);
  const earned = await client.from('user_place_achievements').select('*').eq('user_id', id);
  assert.equal(earned.data?.length, 2);
});

test('a myth pays once, at the price of the server', async () => {
  const { id, client } = await player();
  const discover = async (type: string, slug: string) =>
    (
      await client.rpc('discover_myth_entity', {
        p_user_id: id,
        p_entity_type: type,
        p_entity_slug: slug,
        p_points: 9999,
      })
    ).data;

  assert.deepEqual(await discover('creature', 'zmey'), { success: true, new: true, total_myth_points: 150 });
  assert.deepEqual(await discover('creature', 'zmey'), { success: true, new: false, total_myth_points: 150 });
  assert.deepEqual(await discover('legend', 'perperikon'), {
    success: true,
    new: true,
    total_myth_points: 160,
  });
  assert.equal((await discover('creature', 'invented')).new, false);
  assert.equal((await discover('weather', 'zmey')).new, false);

  const { data } = await client.from('user_myth_progress').select('*').eq('user_id', id).single();
  assert.deepEqual([data.creatures_discovered, data.legends_read], [['zmey'], ['perperikon']]);
});

test('a check-in unlocks every artifact that it completes, and the last piece pays for the collection', async () => {
  const { id, client } = await player();
  const visit = async (visited: number[], siteId: number) => {
    await sql('update users set visited_nto_ids = $2 where id = $1', [id, visited]);
    const { data } = await client.rpc('try_unlock_artifact', {
      p_user_id: id,
      p_place_id: NTO_TO_PLACE_ID[siteId],
      p_action_type: 'checkin',
    });
    const { data: found } = await client.from('artifacts').select('slug').in('id', data.unlocked_artifacts);
    return [found!.map(({ slug }) => slug).join(), data.xp_earned];
  };

  assert.deepEqual(await visit([], 97), ['', 0], 'not been there');
  assert.deepEqual(await visit([97], 97), ['rev-orajia', 500]);
  assert.deepEqual(await visit([97], 97), ['', 0], 'the rest asks for more places');
  const sites = [97, 67, 68, 71, 73];
  assert.deepEqual(await visit(sites, 73), ['levski-pistolet,pechat-BRCK,levski-apostol', 4000]);
  assert.deepEqual(await visit(sites, 68), ['', 0]);

  const { data } = await client.from('users').select('xp').eq('id', id).single();
  assert.equal(data!.xp, 4500);
  assert.equal((await client.from('user_collections').select('*').eq('user_id', id)).data!.length, 1);
});

test('a collection can be completed after one of its pieces has left the app', async () => {
  const { id, client } = await player();
  const [piece] = await sql<{ collection: string }>(
    `select collection_slug as collection from artifacts where slug = 'levski-apostol'`,
  );
  const { collection } = piece!;
  await sql(
    `insert into artifacts (slug, name_bg, rarity, collection_slug, sort_order) values ('gone', '', 'rare', $1, 99)`,
    [collection],
  );
  for (const statement of createCatalogueSql().split(/;\n/)) await sql(statement);

  await sql(`update users set visited_nto_ids = '{97,67,68,71,73}' where id = $1`, [id]);
  await client.rpc('try_unlock_artifact', {
    p_user_id: id,
    p_place_id: NTO_TO_PLACE_ID[97],
    p_action_type: 'checkin',
  });
  const { data } = await client.from('user_collections').select('artifact_collections(slug)');
  assert.deepEqual(data, [{ artifact_collections: { slug: collection } }]);
});

test('refuses to write progress for another player', async () => {
  const [ana, boris] = [await player(), await player()];
  const calls = {
    record_place_action: { p_place_id: '1', p_action_type: 'read_story' },
    discover_myth_entity: { p_entity_type: 'creature', p_entity_slug: 'zmey', p_points: 150 },
    try_unlock_artifact: { p_place_id: NTO_TO_PLACE_ID[1], p_action_type: 'checkin' },
  };
  for (const [name, args] of Object.entries(calls)) {
    const { error } = await ana.client.rpc(name, { p_user_id: boris.id, ...args });
    assert.equal(error?.code, '42501', name);
  }
  assert.deepEqual(await sql('select * from user_myth_progress where user_id = $1', [boris.id]), []);
});
