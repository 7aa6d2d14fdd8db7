import { fill } from './fill';

test('inserts values unchanged, also with braces or dollar signs', () => {
  expect(fill('{city} ({count}), {other}', { city: '{count} $&', count: 3 })).toBe('{count} $& (3), {other}');
});
