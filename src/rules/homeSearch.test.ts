import { homeSearch } from './homeSearch';

const found = (text: string) =>
  homeSearch(text).map(({ type, data }) => `${type} ${'id' in data ? data.id : data.slug}`);

test.each(['12', ' 12 '])('"%s" finds only the site with this number', (text) => {
  expect(found(text)).toEqual(['nto 12']);
});

test.each(['012', '+12', '12a', '12.0', 'а', '', '  '])(
  '"%s" does not count as the number of a site',
  (text) => {
    expect(found(text)).not.toContain('nto 12');
  },
);

test('finds sites by town, and heroes and myths by their Latin names', () => {
  expect(found('банско').filter((result) => result.startsWith('nto'))).toHaveLength(4);
  expect(found('botev')).toEqual(['hero botev']);
  expect(found('ЗМЕЙ')).toContain('creature zmey');
});

test('shows eight results at most', () => {
  expect(homeSearch('ан').length).toBe(8);
});
