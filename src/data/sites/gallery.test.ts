import { typographyFaults } from '@/testing/typography';

import { NTO_GALLERY } from './gallery';
import { NTO_MAIN_IMAGES } from './media';

const items = Object.entries(NTO_GALLERY).flatMap(([siteId, gallery]) =>
  gallery.map((item, index) => ({ ...item, at: `${siteId}.${index + 1}` })),
);

test('every caption fits two lines and is typeset like its translation key', () => {
  const wrong = items.filter(
    ({ caption }) => caption.length < 27 || caption.length > 84 || typographyFaults(caption).length > 0,
  );
  expect(wrong).toEqual([]);
});

test('every gallery has three to six views', () => {
  const sizes = Object.entries(NTO_GALLERY).map(([siteId, { length }]) => ({ siteId, length }));
  expect(sizes.filter(({ length }) => length < 3 || length > 6)).toEqual([]);
});

test('no caption stands under two pictures, but for the rooms of two neighbouring houses', () => {
  const captions = items.map(({ caption }) => caption);
  const twice = items.filter(({ caption }, index) => captions.indexOf(caption) !== index);
  expect(twice.map(({ at }) => at)).toEqual(['2.2']);
});

test.each([1, 4, 5, 6, 7, 97, 98])('the gallery of site %i opens with its main picture', (siteId) => {
  expect(NTO_GALLERY[siteId]?.[0]?.image).toBe(NTO_MAIN_IMAGES[siteId]);
});
