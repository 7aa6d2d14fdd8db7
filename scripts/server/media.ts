import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { contentType } from './contentTypes';
import { fingerprint } from './fingerprint';

type Made = { body: Uint8Array | string; type: string } | null;
type Maker = { makeMedia(path: string): Promise<Made> | Made };
type Folders = { root: string; dataDir: string };

let maker: Promise<Maker & { version: string }> | undefined;

/** The generator draws and sounds everything; it is large, so the first request loads it. */
function loadMaker(root: string) {
  maker ??= (async () => {
    const file = path.join(root, 'media/make.ts');
    if (!existsSync(file)) throw new Error('media/make.ts is missing, so there are no pictures');
    // `require`, since a test runner that turns TypeScript into JavaScript on the way does not see to `import()`.
    const { makeMedia } = require(file) as Maker;
    return { makeMedia, version: await fingerprint(root, ['media', 'src/data']) };
  })();
  return maker;
}

const running = new Map<string, Promise<Made>>();

/** Makes a file once and keeps it until the generator or its tables change. */
async function made(name: string, { root, dataDir }: Folders): Promise<Made> {
  const { makeMedia, version } = await loadMaker(root);
  const folder = path.join(dataDir, 'media', version);
  const kept = path.join(folder, createHash('sha1').update(name).digest('hex') + path.extname(name));
  const body = await readFile(kept).catch(() => undefined);
  if (body) return { body, type: contentType(name) };

  const result = await makeMedia(name);
  if (result) {
    await mkdir(folder, { recursive: true });
    // Written aside first: a stop halfway must not leave half a picture.
    await writeFile(`${kept}.part`, result.body);
    await rename(`${kept}.part`, kept);
  }
  return result;
}

export async function serveMedia(request: Request, folders: Folders): Promise<Response> {
  const headers = { 'access-control-allow-origin': '*' };
  try {
    // Names hold Cyrillic letters and blanks, also at the end of a folder's name: taken as they are.
    const name = decodeURIComponent(new URL(request.url).pathname.slice('/media/'.length));
    if (!running.has(name)) {
      running.set(
        name,
        made(name, folders).finally(() => running.delete(name)),
      );
    }
    const file = await running.get(name)!;
    if (!file) return new Response('Not found', { status: 404, headers });
    return new Response(file.body as BodyInit, {
      headers: { ...headers, 'content-type': file.type, 'cache-control': 'public, max-age=31536000' },
    });
  } catch (error) {
    console.error(`[media] ${(error as Error).message}`);
    return new Response('Not found', { status: 404, headers });
  }
}
