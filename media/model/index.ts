import type { ModelItem } from '../mediaItems';
import { createModelFile } from './kit/glb';
import { type SolidModel, buildWithDetailLevel } from './kit/solid';
import { createNamedModel } from './models';

const finenessOfDetail = { low: 0.6, full: 1, high: 1.4 } as const;
/** Number of triangles that a cheap phone still shows smoothly. */
const MAX_TRIANGLES = 12_000;

const countTriangles = (solid: SolidModel) =>
  solid.reduce((sum, { geometry }) => sum + geometry.getAttribute('position').count / 3, 0);

/** The gallery requests `high` models and can unpack compressed ones. The camera view requests `low` models. */
export function makeModel({ name, detail }: ModelItem, path: string): Promise<Buffer> {
  const text = path.endsWith('.gltf');
  const made = (fineness: number) => buildWithDetailLevel(fineness, () => createNamedModel(name));
  const fine = made(finenessOfDetail[detail]);
  // a scene with many people loses no visible detail at the usual fineness
  const solid = countTriangles(fine) > MAX_TRIANGLES ? made(finenessOfDetail.full) : fine;
  return createModelFile(name, solid, { text, compressed: detail === 'high' && !text });
}
