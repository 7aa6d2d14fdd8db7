import { searchSites } from './searchSites';

test.each([
  ['к', []],
  ['  ', []],
  ['банско', [1, 2, 3, 4, 5, 145]],
  ['64', [64]],
  ['064', []],
  ['рилски', [2, 64, 66]],
])('"%s" finds the sites %j', (text, ids) => expect(searchSites(text).map(({ id }) => id)).toEqual(ids));

test('returns eight results at most', () => expect(searchSites('музей')).toHaveLength(8));
