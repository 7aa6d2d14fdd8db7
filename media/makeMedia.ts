import { getMediaCatalogue } from './catalogue';
import { WorkerPool } from './workerPool';

const contentTypes: Record<string, string> = {
  webp: 'image/webp',
  png: 'image/png',
  mp3: 'audio/mpeg',
  glb: 'model/gltf-binary',
  gltf: 'model/gltf+json',
};

let pool: WorkerPool | undefined;

/** Generates a media file. Null if the app does not use the path. */
export async function makeMedia(path: string): Promise<{ body: Buffer; type: string } | null> {
  const item = getMediaCatalogue().get(path);
  if (!item) return null;
  pool ??= new WorkerPool();
  const body = await pool.make({ path, item });
  return { body, type: contentTypes[path.split('.').at(-1)!] ?? 'application/octet-stream' };
}

/** Stops the worker processes. The next file starts new ones. */
export function stopMediaWorkers(): void {
  pool?.close();
  pool = undefined;
}
