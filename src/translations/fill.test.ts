import { fill } from './fill';

test('a value goes in as it is, whatever signs it holds', () => {
  expect(fill('{city} ({count}), {other}', { city: '{count} $&', count: 3 })).toBe('{count} $& (3), {other}');
});
