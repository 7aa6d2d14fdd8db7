import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { contentType } from './contentTypes';
import { fingerprint } from './fingerprint';

type Made = { body: Uint8Array; type: string; tag: string } | null;

function answerWith({ body, type, tag }: NonNullable<Made>, request: Request, cors: Record<string, string>) {
  const headers = {
    ...cors,
    'content-type': type,
    'accept-ranges': 'bytes',
    'cache-control': 'public, max-age=86400',
    etag: `"${tag}"`,
  };
  if (request.headers.get('if-none-match') === headers.etag)
    return new Response(null, { status: 304, headers });

  // Safari plays no sound that it cannot ask for in parts.
  const part = request.headers.get('range')?.match(/^bytes=(\d+)-(\d*)$/);
  const first = Number(part?.[1]);
  if (!part || first >= body.length) return new Response(body as BodyInit, { headers });
  const last = Math.min(part[2] ? Number(part[2]) : Infinity, body.length - 1);
  return new Response(body.subarray(first, last + 1) as BodyInit, {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${first}-${last}/${body.length}` },
  });
}

/** The media set behind its addresses: each file is made when somebody first asks for it, and kept. */
export function serveMedia(root: string, dataDir: string) {
  /** The generator is large, so the first request loads it. What an earlier version made goes. */
  let loading: ReturnType<typeof load> | undefined;
  async function load() {
    // `require`, since a test runner that turns TypeScript into JavaScript on the way does not see to `import()`.
    const { makeMedia } = require('../../media/make') as typeof import('../../media/make');
    const { mediaCatalogue } = require('../../media/catalogue') as typeof import('../../media/catalogue');
    const version = await fingerprint(root, ['media']);
    const kept = path.join(dataDir, 'media');
    const folder = path.join(kept, version);
    await mkdir(folder, { recursive: true });
    const old = (await readdir(kept)).filter((name) => name !== version);
    await Promise.all(old.map((name) => rm(path.join(kept, name), { recursive: true, force: true })));
    return { makeMedia, catalogue: mediaCatalogue(), folder };
  }

  async function make(name: string): Promise<Made> {
    const { makeMedia, catalogue, folder } = await (loading ??= load());
    const item = catalogue.get(name);
    if (!item) return null;
    const tag = createHash('sha1')
      .update(JSON.stringify([name, item]))
      .digest('hex');
    const file = path.join(folder, tag);
    const kept = await readFile(file).catch(() => undefined);
    if (kept) return { body: kept, type: contentType(name), tag };

    const made = await makeMedia(name);
    if (!made) return null;
    // Written aside first: a stop halfway must not leave half a picture.
    await writeFile(`${file}.part`, made.body);
    await rename(`${file}.part`, file);
    return { ...made, tag };
  }

  /** One page asks for the same picture many times. */
  const running = new Map<string, Promise<Made>>();
  function makeOnce(name: string) {
    const started = running.get(name) ?? make(name).finally(() => running.delete(name));
    running.set(name, started);
    return started;
  }

  return async (request: Request): Promise<Response> => {
    const headers = { 'access-control-allow-origin': '*' };
    try {
      // Names hold Cyrillic letters and blanks, also at the end of a folder's name: taken as they are.
      const name = decodeURIComponent(new URL(request.url).pathname.slice('/media/'.length));
      const file = await makeOnce(name);
      if (!file) return new Response('Not found', { status: 404, headers });
      return answerWith(file, request, headers);
    } catch (error) {
      console.error(`[media] ${(error as Error).message}`);
      return new Response('Not found', { status: 404, headers });
    }
  };
}
