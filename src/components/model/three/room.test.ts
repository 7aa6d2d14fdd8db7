import { paintWalls } from './room';

it('paints a lamp where it hangs, and the walls everywhere', () => {
  const picture = paintWalls({
    walls: '#808080',
    lamps: [{ to: [1, 0, 0], power: 3, color: '#FFFFFF' }],
  });
  // The rows go from the floor up; the middle of a row lies towards x.
  const at = (column: number, row: number) => picture[(row * 64 + column) * 4]!;
  expect(at(32, 16)).toBeGreaterThan(150);
  expect(at(0, 16)).toBe(at(32, 0));
  expect(at(0, 16)).toBeLessThan(60);
});
