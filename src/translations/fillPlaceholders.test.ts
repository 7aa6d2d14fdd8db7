import { fillPlaceholders } from './fillPlaceholders';

test('inserts values unchanged, also with braces or dollar signs', () => {
  expect(fillPlaceholders('{city} ({count}), {other}', { city: '{count} $&', count: 3 })).toBe(
    '{count} $& (3), {other}',
  );
});
