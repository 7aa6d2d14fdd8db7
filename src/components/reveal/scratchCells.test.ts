import { createUnscratchedCells, scratchAt, getUnscratchedStrips } from './scratchCells';

it.each([
  ['in the middle of the portrait', 110, 110, 37],
  ['where four cells meet', 105.6, 105.6, 32],
  ['in a corner', 0, 0, 8],
  ['far outside', -60, 110, 0],
])('a touch %s (%s, %s) clears %i cells', (_, x, y, cells) => {
  const coating = createUnscratchedCells();
  expect(scratchAt(coating, x, y)).toBe(cells);
  expect(scratchAt(coating, x, y)).toBe(0);
});

it('returns the coating that is left as strips', () => {
  const coating = createUnscratchedCells();
  expect(getUnscratchedStrips(coating, 12)).toEqual([[0, 25]]);
  scratchAt(coating, 110, 110);
  expect(getUnscratchedStrips(coating, 12)).toEqual([
    [0, 9],
    [16, 9],
  ]);
});
