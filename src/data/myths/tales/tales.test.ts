import { CREATURES } from '../creatures';
import { MAGIC_ITEMS } from '../items';
import { MYSTICAL_PLACES } from '../places';

import { PLACE_TALES } from '.';
import { CREATURE_TALES } from './creatures';
import { ITEM_TALES } from './items';

const slugs = (records: readonly { slug: string }[]) => records.map(({ slug }) => slug).sort();

test('each place, creature and item has its own texts', async () => {
  expect(Object.keys(CREATURE_TALES).sort()).toEqual(slugs(CREATURES));
  expect(Object.keys(ITEM_TALES).sort()).toEqual(slugs(MAGIC_ITEMS));
  const places = await Promise.all(
    MYSTICAL_PLACES.map(async ({ slug }) => (await PLACE_TALES[slug]!()).tale),
  );
  expect(places.map(({ slug }) => slug)).toEqual(MYSTICAL_PLACES.map(({ slug }) => slug));

  const all = [...places.map(({ slug: _, ...tale }) => tale), ...Object.values(CREATURE_TALES)];
  const texts = [...all, ...Object.values(ITEM_TALES)].flatMap((tale) => Object.values({ ...tale }));
  expect(new Set(texts).size).toBe(texts.length);
  expect(texts.filter((text) => !/^[„А-Я].*[.!?"а-я]$/s.test(text))).toEqual([]);
});
