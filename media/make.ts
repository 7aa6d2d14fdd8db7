import { mediaCatalogue } from './catalogue';
import { Pool } from './pool';

const types: Record<string, string> = {
  webp: 'image/webp',
  png: 'image/png',
  mp3: 'audio/mpeg',
  glb: 'model/gltf-binary',
  gltf: 'model/gltf+json',
};

let pool: Pool | undefined;

/** Makes a file of the media set. A path that the app's tables do not name gives null. */
export async function makeMedia(path: string): Promise<{ body: Buffer; type: string } | null> {
  const item = mediaCatalogue().get(path);
  if (!item) return null;
  pool ??= new Pool();
  const body = await pool.make({ path, item });
  return { body, type: types[path.split('.').at(-1)!] ?? 'application/octet-stream' };
}

/** Ends the processes that draw. The next file starts new ones. */
export function stopMaking(): void {
  pool?.close();
  pool = undefined;
}
