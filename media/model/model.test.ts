import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { NodeIO, type Document } from '@gltf-transform/core';
import { Box3, Vector3 } from 'three';
import { parseModel } from '../../src/components/model/three/parseModel';
import { getMediaCatalogue } from '../catalogue';
import type { ModelItem } from '../mediaItems';
import { makeModel } from './index';
import { modelNames, createNamedModel } from './models';

const modelEntries = [...getMediaCatalogue()].filter(
  (entry): entry is [string, ModelItem] => entry[1].kind === 'model',
);

const read = (file: Buffer, path: string): Promise<Document> => {
  const io = new NodeIO();
  if (!path.endsWith('.gltf')) return io.readBinary(file);
  return io.readJSON({ json: JSON.parse(file.toString()), resources: {} });
};

/** Checks everything that a viewer relies on: size, position, materials and complete triangles. */
async function check(path: string, item: ModelItem): Promise<void> {
  const file = await makeModel(item, path);
  assert.ok(file.length < 700_000, `${path} has ${file.length} bytes`);
  const root = (await read(file, path)).getRoot();
  const places = root
    .listMeshes()
    .flatMap((mesh) => mesh.listPrimitives())
    .map((primitive) => {
      const [position, normal, index] = [
        primitive.getAttribute('POSITION')!,
        primitive.getAttribute('NORMAL')!,
        primitive.getIndices()!,
      ];
      assert.ok(primitive.getMaterial());
      assert.equal(normal.getCount(), position.getCount());
      assert.equal(index.getCount() % 3, 0);
      assert.ok(position.getArray()!.every(Number.isFinite), `${path} has positions that are not numbers`);
      assert.ok(Math.max(...index.getArray()!.subarray(0, 3000)) < position.getCount());
      return [position.getMin([]), position.getMax([])] as const;
    });
  const low = [0, 1, 2].map((axis) => Math.min(...places.map(([min]) => min[axis]!)));
  const high = [0, 1, 2].map((axis) => Math.max(...places.map(([, max]) => max[axis]!)));
  const sides = high.map((top, axis) => top - low[axis]!);
  assert.ok(Math.abs(Math.max(...sides) - 1) < 0.01, `${path} measures ${sides.join()}`);
  assert.ok(
    high.every((top, axis) => Math.abs(top + low[axis]!) < 0.01),
    `${path} is not centred`,
  );
}

describe('models', () => {
  it('exist for every name in the tables', () => {
    const missing = modelEntries.filter(([, { name }]) => !modelNames.includes(name));
    assert.deepEqual(
      missing.map(([path]) => path),
      [],
    );
  });

  it('are complete, one metre long, centred and small enough for a phone', async () => {
    for (const [path, item] of modelEntries.filter(([, { detail }]) => detail === 'full'))
      await check(path, item);
  });

  it('are smaller for the camera and compressed for the gallery', async () => {
    const make = (detail: ModelItem['detail']) =>
      makeModel({ kind: 'model', name: 'korona-samoil', detail }, 'korona-samoil.glb');
    const [low, full, high] = await Promise.all([make('low'), make('full'), make('high')]);
    assert.ok(low.length < full.length * 0.85);
    assert.ok(high.length < full.length * 0.4);
    assert.ok(high.includes('KHR_draco_mesh_compression'));
  });

  it('can be opened by the app', async () => {
    for (const [path, item] of modelEntries.filter(([path]) => /high|gltf$/.test(path))) {
      const model = await parseModel(Uint8Array.from(await makeModel(item, path)).buffer);
      const longest = Math.max(...new Box3().setFromObject(model).getSize(new Vector3()).toArray());
      assert.ok(Math.abs(longest - 1) < 0.02, `${path} measures ${longest}`);
    }
  });

  it('show a chest for unknown names', () => {
    assert.ok(createNamedModel('something new').length > 5);
  });
});
