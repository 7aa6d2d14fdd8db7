import type { ModelItem } from '../mediaItems';
import { createModelFile } from './kit/glb';
import { type SolidModel, withFineness } from './kit/solid';
import { createNamedModel } from './models';

const finenessOfDetail = { low: 0.6, full: 1, high: 1.4 } as const;
/** Number of triangles that a cheap phone still shows smoothly. */
const MAX_TRIANGLES = 12_000;

const countTriangles = (solid: SolidModel) =>
  solid.reduce((sum, { geometry }) => sum + geometry.getAttribute('position').count / 3, 0);

/** The gallery asks for `high` and can unpack compressed models. The camera asks for `low`. */
export function makeModel({ name, detail }: ModelItem, path: string): Promise<Buffer> {
  const text = path.endsWith('.gltf');
  const made = (fineness: number) => withFineness(fineness, () => createNamedModel(name));
  const fine = made(finenessOfDetail[detail]);
  // a scene with many people loses no visible detail at the usual fineness
  const solid = countTriangles(fine) > MAX_TRIANGLES ? made(finenessOfDetail.full) : fine;
  return createModelFile(name, solid, { text, compressed: detail === 'high' && !text });
}
