import { drawEnvironmentImage } from './environmentMap';

it('draws lights in their direction, and the ambient color everywhere else', () => {
  const pixels = drawEnvironmentImage({
    ambientColor: '#808080',
    lights: [{ direction: [1, 0, 0], intensity: 3, color: '#FFFFFF' }],
  });
  // The first row is the bottom, and the centre of a row is the direction of the x axis.
  const getRed = (column: number, row: number) => pixels[(row * 64 + column) * 4]!;
  expect(getRed(32, 16)).toBeGreaterThan(150);
  expect(getRed(0, 16)).toBe(getRed(32, 0));
  expect(getRed(0, 16)).toBeLessThan(60);
});
