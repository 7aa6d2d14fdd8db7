import { findTypographyMistakes } from '@/testing/findTypographyMistakes';

import { NTO_GALLERY } from './gallery';
import { NTO_MAIN_IMAGES } from './media';

const items = Object.entries(NTO_GALLERY).flatMap(([siteId, gallery]) =>
  gallery.map((item, index) => ({ caption: item.caption, position: `${siteId}.${index + 1}` })),
);

test('captions fit on two lines and have no typography mistakes', () => {
  const wrong = items.filter(
    ({ caption }) => caption.length < 27 || caption.length > 84 || findTypographyMistakes(caption).length > 0,
  );
  expect(wrong).toEqual([]);
});

test('each gallery has three to six pictures', () => {
  const sizes = Object.entries(NTO_GALLERY).map(([siteId, { length }]) => ({ siteId, length }));
  expect(sizes.filter(({ length }) => length < 3 || length > 6)).toEqual([]);
});

test('each picture has its own caption, except for one in the galleries of sites 1 and 2', () => {
  const captions = items.map(({ caption }) => caption);
  const repeated = items.filter(({ caption }, index) => captions.indexOf(caption) !== index);
  expect(repeated.map(({ position }) => position)).toEqual(['2.2']);
});

test.each([1, 4, 5, 6, 7, 97, 98])('the gallery of site %i begins with its main picture', (siteId) => {
  expect(NTO_GALLERY[siteId]?.[0]?.image).toBe(NTO_MAIN_IMAGES[siteId]);
});
