import assert from 'node:assert/strict';
import { test } from 'node:test';

import { CREATURES } from '@/data/myths/creatures';
import { MAGIC_ITEMS } from '@/data/myths/items';
import { MYSTICAL_PLACES } from '@/data/myths/places';
import { CREATURE_TALES } from '@/data/myths/tales/creatures';
import { ITEM_TALES } from '@/data/myths/tales/items';
import { tale } from '@/data/myths/tales/tatul';

import { startTestBackend } from './setup';

const { guest, sql } = startTestBackend();

test('a correction needs only a slug and the new text, and guests can read it', async () => {
  await sql(`insert into myth_creatures (slug, lore_bg) values ('zmey', 'Нова приказка.')`);
  await sql(`insert into myth_creatures (slug, lore_bg, is_active) values ('hala', 'Още не.', false)`);
  const { data } = await (await guest()).from('myth_creatures').select('slug, lore_bg, rarity');
  assert.deepEqual(data, [{ slug: 'zmey', lore_bg: 'Нова приказка.', rarity: '' }]);
  // The app could not show a myth with an unknown rarity or site.
  await assert.rejects(sql(`insert into magic_items (slug, rarity) values ('zhiva-voda', 'golden')`));
  await assert.rejects(sql(`insert into mystical_places (slug, nto_id) values ('tatul', 999)`));
});

test('there is a column for every text of a myth in the app', async () => {
  const built = {
    myth_creatures: { ...CREATURES[0]!, ...CREATURE_TALES.zmey! },
    magic_items: { ...MAGIC_ITEMS[1]!, ...ITEM_TALES['zhiva-voda']! },
    mystical_places: { ...MYSTICAL_PLACES[0]!, ...tale },
  };
  for (const [table, record] of Object.entries(built)) {
    const rows = await sql<{ column_name: string }>(
      `select column_name from information_schema.columns where table_schema = 'public' and table_name = $1`,
      [table],
    );
    const columns = new Set(rows.map((row) => row.column_name));
    const fields = Object.keys(record).map((field) =>
      field.replace(/[A-Z]/g, (one) => `_${one.toLowerCase()}`),
    );
    // The sites of a creature cannot be corrected.
    assert.deepEqual(
      fields.filter((field) => !columns.has(field) && field !== 'site_ids'),
      [],
    );
  }
});
