import { getSiteById } from '@/data/sites';

import { getDistanceMetres, isPosition } from './distance';

test.each([
  [10, 195, 11],
  [121, 122, 0],
  [119, 110, 20_600],
  [10, 169, 110_000],
])('from site %i to site %i it is about %i m', (from, to, metres) => {
  expect(Math.abs(getDistanceMetres(getSiteById(from)!, getSiteById(to)!) - metres)).toBeLessThan(
    0.02 * metres + 0.5,
  );
});

test.each([
  [42, 23, true],
  [null, null, false],
  [NaN, 23, false],
  [23, 420, false],
  ['42', 23, false],
])('%p, %p is a position: %p', (latitude, longitude, is) => {
  expect(isPosition({ latitude, longitude })).toBe(is);
});
