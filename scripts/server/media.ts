import { createHash } from 'node:crypto';
import { watch } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { getContentType } from './contentTypes';
import { hashFiles } from './hashFiles';

type MediaFile = { body: Uint8Array; type: string; tag: string } | null;

function respondWith(
  { body, type, tag }: NonNullable<MediaFile>,
  request: Request,
  cors: Record<string, string>,
) {
  const headers = {
    ...cors,
    'content-type': type,
    'accept-ranges': 'bytes',
    'cache-control': 'public, max-age=86400',
    etag: `"${tag}"`,
  };
  if (request.headers.get('if-none-match') === headers.etag)
    return new Response(null, { status: 304, headers });

  // Safari requests sounds in ranges, and does not play them otherwise.
  const range = request.headers.get('range')?.match(/^bytes=(\d+)-(\d*)$/);
  const first = Number(range?.[1]);
  if (!range || first >= body.length) return new Response(body as BodyInit, { headers });
  const last = Math.min(range[2] ? Number(range[2]) : Infinity, body.length - 1);
  return new Response(body.subarray(first, last + 1) as BodyInit, {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${first}-${last}/${body.length}` },
  });
}

const sha1 = (data: string | Uint8Array) => createHash('sha1').update(data).digest('hex');

/** The generated files depend on the generator and on the names and texts in these tables. */
const SOURCES = ['media', 'src/data'];

/**
 * Serves pictures, sounds and models. Each file is generated at its first request and cached. With `watch`, a change of
 * the sources takes effect at the next request.
 */
export function serveMedia(root: string, dataDir: string, { watch: isWatching = false } = {}) {
  /** Loaded by the first request, because the generator is large. */
  let loading: ReturnType<typeof load> | undefined;
  async function load() {
    // `require`, because Playwright does not compile TypeScript files for `import()`.
    const generator = require('../../media/makeMedia') as typeof import('../../media/makeMedia');
    const sizes = require('../../media/pictureSizes') as typeof import('../../media/pictureSizes');
    const version = await hashFiles(root, SOURCES);
    const cacheFolder = path.join(dataDir, 'media');
    const folder = path.join(cacheFolder, version);
    await mkdir(folder, { recursive: true });
    const oldVersions = (await readdir(cacheFolder)).filter((name) => name !== version);
    await Promise.all(
      oldVersions.map((name) => rm(path.join(cacheFolder, name), { recursive: true, force: true })),
    );
    return { ...generator, ...sizes, folder };
  }

  function unloadGenerator() {
    void loading?.then(({ stopMediaWorkers }) => stopMediaWorkers());
    loading = undefined;
    const sources = SOURCES.map((source) => path.join(root, source) + path.sep);
    for (const file of Object.keys(require.cache))
      if (sources.some((source) => file.startsWith(source))) delete require.cache[file];
  }
  const watchers = isWatching
    ? SOURCES.map((source) =>
        // The watcher reports an error when a folder is deleted.
        watch(path.join(root, source), { recursive: true }, unloadGenerator).on('error', unloadGenerator),
      )
    : [];

  async function loadOrCreate(name: string): Promise<MediaFile> {
    const { makeMedia, parseResizedPicturePath, scalePictureDown, folder } = await (loading ??= load());
    const file = path.join(folder, sha1(name));
    const type = getContentType(name);
    const cached = await readFile(file).catch(() => undefined);
    if (cached) return { body: cached, type, tag: sha1(cached) };

    const copy = parseResizedPicturePath(name);
    const original = copy ? await getFile(copy.of) : await makeMedia(name);
    if (!original) return null;
    const body = copy ? await scalePictureDown(original.body, copy.width) : original.body;
    // Renamed when it is complete: this process may be stopped, and another server may write the same file.
    const temporaryFile = `${file}.${process.pid}`;
    await writeFile(temporaryFile, body);
    await rename(temporaryFile, file);
    return { body, type, tag: sha1(body) };
  }

  /** A page may request the same file several times at once. It is created only once. */
  const pending = new Map<string, Promise<MediaFile>>();
  function getFile(name: string) {
    const file = pending.get(name) ?? loadOrCreate(name).finally(() => pending.delete(name));
    pending.set(name, file);
    return file;
  }

  async function handleRequest(request: Request): Promise<Response> {
    const headers = { 'access-control-allow-origin': '*' };
    try {
      // Names contain Cyrillic letters and spaces, also at the end of folder names. They must not be changed.
      const name = decodeURIComponent(new URL(request.url).pathname.slice('/media/'.length));
      const file = await getFile(name);
      if (!file) return new Response('Not found', { status: 404, headers });
      return respondWith(file, request, headers);
    } catch (error) {
      console.error(`[media] ${(error as Error).message}`);
      return new Response('Not found', { status: 404, headers });
    }
  }

  return { fetch: handleRequest, close: () => watchers.forEach((watcher) => watcher.close()) };
}
