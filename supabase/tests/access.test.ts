import assert from 'node:assert/strict';
import { before, test } from 'node:test';

import type { SupabaseClient } from '@supabase/supabase-js';

import { startTestBackend, type Player } from './setup';

/**
 * The rights of the owner of a row, of another player and of a guest: c(reate), r(ead), u(pdate) and d(elete). `row`
 * inserts a sample. A test fails when a table is missing here.
 */
const ACCESS: Record<string, { row: string; owner: string; other: string; guest: string }> = {
  users: { row: `(id) values ($1)`, owner: 'cru', other: '', guest: '' },
  players: { row: '', owner: 'r', other: 'r', guest: 'r' },
  nto_ratings: { row: `(nto_id, user_id, rating) values (5, $1, 4)`, owner: 'cru', other: '', guest: '' },
  place_ratings: {
    row: `(place_id, user_id, rating) values ('x', $1, 4)`,
    owner: 'cru',
    other: '',
    guest: '',
  },
  place_rating_summary: { row: '', owner: 'r', other: 'r', guest: 'r' },
  action_points: { row: `values ('test', 1)`, owner: 'r', other: 'r', guest: 'r' },
  place_achievements: {
    row: `(place_id, tier, name_bg, icon_name, medal, points_required, points_max, xp_reward, sort_order)
      values ('x', 1, 'Гост', 'school', 'bronze', 0, 20, 50, 1)`,
    owner: 'r',
    other: 'r',
    guest: 'r',
  },
  global_titles: { row: `values ('test', 'Гост', 'Guest', 0, 9)`, owner: 'r', other: 'r', guest: 'r' },
  synced_state: { row: `(user_id) values ($1)`, owner: 'r', other: '', guest: '' },
  user_place_progress: { row: `values ($1, 'x', 1, 5)`, owner: 'r', other: '', guest: '' },
  user_place_achievements: {
    row: `select $1, id from place_achievements where place_id = 'x'`,
    owner: 'r',
    other: '',
    guest: '',
  },
  artifact_collections: {
    row: `(slug, name_bg, sort_order) values ('test', 'Проба', 99)`,
    owner: 'r',
    other: 'r',
    guest: 'r',
  },
  artifacts: {
    row: `(slug, name_bg, rarity, sort_order) values ('test', 'Проба', 'rare', 99)`,
    owner: 'r',
    other: 'r',
    guest: 'r',
  },
  user_artifacts: {
    row: `select $1, id from artifacts where slug = 'test'`,
    owner: 'r',
    other: '',
    guest: '',
  },
  user_collections: {
    row: `select $1, id from artifact_collections where slug = 'test'`,
    owner: 'r',
    other: '',
    guest: '',
  },
  myth_creatures: {
    row: `(slug, name_bg, name_en, description_bg, description_en, lore_bg, lore_en, creature_type, rarity,
      power_level, weakness_bg, sort_order) values ('x', '', '', '', '', '', '', 'zmey', 'rare', 1, '', 1)`,
    owner: 'r',
    other: 'r',
    guest: 'r',
  },
  magic_items: {
    row: `(slug, name_bg, name_en, description_bg, description_en, lore_bg, lore_en, item_type, rarity,
      power_bg, power_en, sort_order) values ('x', '', '', '', '', '', '', 'relic', 'rare', '', '', 1)`,
    owner: 'r',
    other: 'r',
    guest: 'r',
  },
  mystical_places: {
    row: `(slug, name_bg, name_en, description_bg, description_en, legend_bg, legend_en, history_bg, history_en,
      latitude, longitude, nto_id, hero_slug, creature_slug, fun_fact_bg, folk_tale_bg, beliefs_bg, rarity, region,
      sort_order) values ('x', '', '', '', '', '', '', '', '', 42, 25, 1, '', '', '', '', '', 'rare', '', 1)`,
    owner: 'r',
    other: 'r',
    guest: 'r',
  },
  user_myth_progress: { row: `(user_id) values ($1)`, owner: 'r', other: '', guest: '' },
  point_transfers: { row: `(sender_id, amount) values ($1, 50)`, owner: 'r', other: '', guest: '' },
  // Not approved yet, so only its owner sees it.
  businesses: {
    row: `(owner_id, name, type, city, address) values ($1, 'Механа', 'traditional', 'Мелник', 'ул. Първа')`,
    owner: 'cru',
    other: '',
    guest: '',
  },
  business_photos: {
    row: `(business_id, photo_url, sort_order) select id, '/a.jpg', 0 from businesses where owner_id = $1`,
    owner: 'crd',
    other: '',
    guest: '',
  },
  business_ratings: {
    row: `(business_id, rating) select id, 5 from businesses where owner_id = $1`,
    owner: 'r',
    other: '',
    guest: '',
  },
  restaurant_ratings: { row: `values ('x', $1, 4)`, owner: 'cru', other: '', guest: '' },
  hidden_restaurants: { row: `values ('x')`, owner: 'r', other: 'r', guest: 'r' },
  custom_restaurants: { row: `(restaurant_id) values ('x')`, owner: 'r', other: 'r', guest: 'r' },
  shared_posts: {
    row: `(user_id, site_id, message) values ($1, 1, 'Бях тук')`,
    owner: 'r',
    other: '',
    guest: '',
  },
};

/** The roles that may call each procedure. */
const PROCEDURES = {
  allow_call: '',
  delete_account: 'player',
  discover_myth_entity: 'player',
  find_players: 'player',
  get_business_avg_rating: 'player guest',
  is_own_picture: 'player',
  join_synced_state: 'player',
  join_progress: 'player',
  own_files: 'player',
  perform_checkin: 'player',
  player_rank: 'player',
  record_place_action: 'player',
  transfer_points: 'player',
  try_unlock_artifact: 'player',
};

/** For each bucket a valid file name, and whether its owner may replace and remove the file. */
const BUCKETS: Record<string, { file: (business: string) => string; replace: boolean; remove?: boolean }> = {
  avatars: { file: () => `${owner.id}/avatar.jpg`, replace: true, remove: true },
  'share-images': { file: () => 'share_5_1767225600000.jpg', replace: true },
  'business-photos': { file: (business) => `${business}/1767225600000.jpg`, replace: false, remove: true },
};

const { guest, player, sql } = startTestBackend();
let owner: Player;
let clients: Record<'owner' | 'other' | 'guest', SupabaseClient>;

before(async () => {
  owner = await player();
  clients = { owner: owner.client, other: (await player()).client, guest: await guest() };
});

type Row = Record<string, unknown>;

/** The version of the sample row, which changes with every write. */
async function findVersion(table: string, row: Row): Promise<{ version: string } | undefined> {
  const keys = Object.keys(row).filter((column) => ['id', 'user_id', 'place_id', 'slug'].includes(column));
  const by = keys.length ? keys : Object.keys(row).slice(0, 1);
  const where = by.map((column, index) => `${column}::text = $${index + 1}`).join(' and ');
  const [found] = await sql<{ version: string }>(
    `select xmin::text as version from public.${table} where ${where}`,
    by.map((column) => String(row[column])),
  );
  return found;
}

async function allowed(client: SupabaseClient, table: string, put: () => Promise<Row>): Promise<string> {
  let letters = '';
  let row = await put();
  const match = Object.fromEntries(
    Object.entries(row).filter(([, value]) => typeof value === 'string' || typeof value === 'number'),
  );

  await sql(`truncate public.${table} cascade`);
  await client.from(table).insert(row);
  if (await findVersion(table, row)) letters += 'c';

  row = await put();
  const { data } = await client.from(table).select('*');
  if (data?.length) letters += 'r';

  const before = await findVersion(table, row);
  const column = Object.keys(match).at(-1)!;
  const key = Object.keys(row)[0]!;
  await client
    .from(table)
    .update({ [column]: row[column] })
    .eq(key, row[key]);
  if ((await findVersion(table, row))?.version !== before?.version) letters += 'u';

  await client.from(table).delete().eq(key, row[key]);
  if (!(await findVersion(table, row))) letters += 'd';
  return letters;
}

test('lists the rights for every table and view', async () => {
  const relations = await sql<{ name: string }>(
    `select relname as name from pg_class where relnamespace = 'public'::regnamespace and relkind in ('r', 'v', 'm')`,
  );
  assert.deepEqual(relations.map(({ name }) => name).sort(), Object.keys(ACCESS).sort());
});

test('gives players and guests exactly the listed rights', async () => {
  const found: Record<string, unknown> = {};
  const expected: Record<string, unknown> = {};
  for (const [table, { row, ...rights }] of Object.entries(ACCESS)) {
    if (!row) continue;
    // The database fills some columns itself, so the row is read back after the insert.
    const put = async () => {
      await sql(`truncate public.${table} cascade`);
      const [put] = await sql<Row>(
        `insert into public.${table} ${row} returning *`,
        row.includes('$1') ? [owner.id] : [],
      );
      return put!;
    };
    found[table] = {
      owner: await allowed(clients.owner, table, put),
      other: await allowed(clients.other, table, put),
      guest: await allowed(clients.guest, table, put),
    };
    await put();
    expected[table] = rights;
  }
  assert.deepEqual(found, expected);
});

test('refuses to write through a view', async () => {
  const other = await player({ display_name: 'Борис' });
  await other.client.from('place_ratings').upsert({ place_id: 'x', user_id: other.id, rating: 2 });
  for (const client of Object.values(clients)) {
    assert.ok((await client.from('players').update({ display_name: 'Друг' }).eq('id', other.id)).error);
    assert.ok((await client.from('players').delete().eq('id', other.id)).error);
    assert.ok((await client.from('players').insert({ id: owner.id, display_name: 'Друг' })).error);
    assert.ok(
      (await client.from('place_rating_summary').update({ avg_rating: 5 }).eq('place_id', 'x')).error,
    );
    const { data } = await client.from('players').select('*').eq('id', other.id).single();
    assert.deepEqual(data, {
      id: other.id,
      display_name: 'Борис',
      avatar_url: null,
      xp: 0,
      level: 1,
      total_visits: 0,
    });
  }
});

test('lets only the listed roles call each procedure', async () => {
  const found = await sql<{ name: string; player: boolean; guest: boolean }>(
    `select proname as name, has_function_privilege('authenticated', oid, 'execute') as player,
      has_function_privilege('anon', oid, 'execute') as guest
     from pg_proc where pronamespace = 'public'::regnamespace order by proname`,
  );
  const callers = found.map(({ name, player, guest }) => [
    name,
    [player && 'player', guest && 'guest'].filter(Boolean).join(' '),
  ]);
  assert.deepEqual(Object.fromEntries(callers), PROCEDURES);
});

test('lets only the owner replace and list a picture, and everybody open it', async () => {
  const buckets = await sql<{ id: string; public: boolean }>('select id, public from storage.buckets');
  assert.deepEqual(buckets.map(({ id }) => id).sort(), Object.keys(BUCKETS).sort());
  const { data: business } = await owner.client
    .from('businesses')
    .upsert(
      { owner_id: owner.id, name: 'Механа', type: 'traditional', city: 'Мелник', address: 'ул. Първа' },
      { onConflict: 'owner_id' },
    )
    .select()
    .single();

  const picture = (text: string) => new Blob([text], { type: 'image/jpeg' });
  const upload = async (who: keyof typeof clients, bucket: string, file: string, upsert: boolean) => {
    const { error } = await clients[who].storage
      .from(bucket)
      .upload(file, picture(who), { contentType: 'image/jpeg', upsert });
    return !error;
  };
  for (const [bucket, { file: name, replace, remove = false }] of Object.entries(BUCKETS)) {
    const file = name(business.id);
    // Shared pictures lie in one folder for all players.
    const shared = bucket === 'share-images';
    const elsewhere = shared ? file.replace('_5_', '_6_') : file.replace(/([^/]*)$/, 'other-$1');
    assert.equal(await upload('guest', bucket, file, false), false, `${bucket}: upload of a guest`);
    assert.equal(
      await upload('other', bucket, elsewhere, false),
      shared,
      `${bucket}: upload of another player`,
    );
    assert.equal(await upload('owner', bucket, file, false), true, `${bucket}: upload of the owner`);
    assert.equal(await upload('guest', bucket, file, true), false, `${bucket}: replaced by a guest`);
    assert.equal(await upload('other', bucket, file, true), false, `${bucket}: replaced by another player`);

    const address = clients.guest.storage.from(bucket).getPublicUrl(file).data.publicUrl;
    assert.equal(await (await fetch(address)).text(), 'owner', `${bucket}: opened by its address`);
    assert.equal(await upload('owner', bucket, file, true), replace, `${bucket}: replaced by the owner`);

    const folder = file.includes('/') ? file.split('/')[0] : '';
    for (const who of ['other', 'guest', 'owner'] as const) {
      const { data } = await clients[who].storage.from(bucket).list(folder);
      const listed = (data ?? []).some((entry) => file.endsWith(entry.name));
      assert.equal(listed, who === 'owner', `${bucket}: listed for ${who}`);
      await clients[who].storage.from(bucket).remove([file]);
      assert.equal((await fetch(address)).ok, who !== 'owner' || !remove, `${bucket}: removed by ${who}`);
    }
  }
});

test('limits the names and the number of pictures of a business', async () => {
  const { data: business } = await owner.client
    .from('businesses')
    .select('id')
    .eq('owner_id', owner.id)
    .single();
  const photos = clients.owner.storage.from('business-photos');
  const upload = async (name: string) => {
    const { error } = await photos.upload(`${business!.id}/${name}`, new Blob(['x'], { type: 'image/jpeg' }));
    return !error;
  };
  for (const name of ['2.html', 'a.jpg', 'more/1.jpg', 'logo_.jpg'])
    assert.equal(await upload(name), false, name);
  const all = Array.from({ length: 22 }, (_, index) => `${index + 1}.jpg`);
  let kept = 0;
  for (const name of all) kept += Number(await upload(name));
  assert.equal(kept, 20);
  await photos.remove(all.map((name) => `${business!.id}/${name}`));
  assert.equal(await upload('logo_1.jpg'), true);
});

test('serves an upload with the extension .html as a picture', async () => {
  const avatars = clients.owner.storage.from('avatars');
  const name = `${owner.id}/avatar.html`;
  await avatars.upload(name, new Blob(['<script>'], { type: 'image/png' }), { contentType: 'image/png' });
  const { headers } = await fetch(avatars.getPublicUrl(name).data.publicUrl);
  assert.match(headers.get('content-type')!, /^image/);
  const other = await avatars.upload(`${owner.id}/${'a'.repeat(5000)}.png`, new Blob(['x']), {
    contentType: 'image/png',
  });
  assert.ok(other.error, 'a file name that is no avatar');
});
