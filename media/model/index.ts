import type { ModelItem } from '../items';
import { modelFile } from './kit/glb';
import { withFineness } from './kit/solid';
import { solidOf } from './models';

const finenesses = { low: 0.6, full: 1, high: 1.4 } as const;

/** The gallery asks for "high" and can unpack what is compressed; the camera asks for "low". */
export function makeModel({ name, detail }: ModelItem, path: string): Promise<Buffer> {
  const text = path.endsWith('.gltf');
  const solid = withFineness(finenesses[detail], () => solidOf(name));
  return modelFile(name, solid, { text, compressed: detail === 'high' && !text });
}
