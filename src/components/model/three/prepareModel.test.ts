import { Box3, BoxGeometry, Group, Mesh, MeshStandardMaterial, Texture, Vector3 } from 'three';

import { createFittedGroup, createCubeFit, prepareMaterials } from './prepareModel';

function getShownColor(
  color: [number, number, number],
  { tint, map }: { tint?: string; map?: Texture } = {},
) {
  const material = new MeshStandardMaterial({ map: map ?? null });
  material.color.setRGB(...color);
  const mesh = new Mesh(new BoxGeometry(), material);
  prepareMaterials(new Group().add(mesh), tint);
  return mesh.material.color.getHexString();
}

const GOLD = 'b8860b';

it.each([
  ['the placeholder grey', [0.8, 0.8, 0.8], GOLD],
  ['a slightly darker grey', [0.6, 0.6, 0.6], 'cbcbcb'],
  ['a slightly lighter grey', [0.9, 0.9, 0.9], 'f3f3f3'],
  ['a color that is almost grey', [0.8, 0.8, 0.79], 'e7e7e6'],
] as const)('shows %s as expected', (_, color, shown) => {
  expect(getShownColor([...color])).toBe(shown);
});

it('tints only materials without a texture', () => {
  const map = new Texture();
  expect(getShownColor([0.8, 0.8, 0.8], { tint: '#123456' })).toBe('123456');
  expect(getShownColor([1, 0, 0], { tint: '#123456' })).toBe('123456');
  expect(getShownColor([1, 0, 0], { tint: '#123456', map })).toBe('ffffff');
  expect(map.colorSpace).toBe('srgb');
});

it('scales a model to the given size without changing the model itself', () => {
  const bar = new Mesh(new BoxGeometry(10, 1, 1).translate(7, 7, 7));
  for (let again = 0; again < 2; again++) {
    const box = new Box3().setFromObject(createFittedGroup(bar, createCubeFit(2)));
    expect(box.getSize(new Vector3()).x).toBeCloseTo(2);
    expect(box.getCenter(new Vector3()).length()).toBeCloseTo(0);
    bar.removeFromParent();
  }
  expect(createFittedGroup(new Group(), createCubeFit(2)).scale.x).toBe(2);
});
