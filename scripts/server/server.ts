import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { getRequestListener } from '@hono/node-server';

import { openBackend } from './backend';
import { facebookSignIn } from './facebook';
import { serveFunctions } from './functions';
import { serveMedia } from './media';
import { buildWebApp, serveFolder } from './webApp';
import { startLiveApp } from './liveApp';

export type Progress = <T>(what: string, work: () => Promise<T>) => Promise<T>;

export type ServerOptions = {
  /** 0 takes any free port. */
  port?: number;
  /** Database, uploaded pictures and finished media; `.data` in the project unless told otherwise. */
  dataDir?: string;
  /** For tests: a new database in memory, and nothing kept but the media. */
  fresh?: boolean;
  /** Travellers, scores and visits, so that a newcomer sees a living app. */
  demo?: boolean;
  /** The production build, the bundler with live reload, or the backend alone. */
  web?: 'built' | 'live' | 'none';
  progress?: Progress;
};

// Not __dirname: it is wrong when an ES module imports this file through tsx.
const root = path.resolve(__filename, '../../..');
const BACKEND = /^\/(rest|auth|storage)\/v1(\/|$)/;

/** App, backend and media behind one address. Resolves when everything can be asked. */
export async function startServer(options: ServerOptions = {}) {
  const { port = 0, fresh = false, demo = true, web = 'none', progress = (_, work) => work() } = options;
  const dataDir = path.resolve(root, options.dataDir || '.data');
  const storageDir = fresh ? await mkdtemp(path.join(tmpdir(), 'velmora-')) : path.join(dataDir, 'storage');

  // The port comes first, so that a taken one is known before a minute of building.
  let answer: (request: Request) => Response | Promise<Response>;
  let ready: () => void;
  const prepared = new Promise<void>((resolve) => (ready = resolve));
  const http = createServer(
    getRequestListener(async (request) => {
      await prepared;
      return answer(request);
    }),
  );
  await new Promise<void>((resolve, reject) => {
    http.once('error', reject);
    http.listen(port, resolve);
  });
  const url = `http://localhost:${(http.address() as AddressInfo).port}`;

  const databaseDir = fresh ? undefined : path.join(dataDir, 'database');
  const webApp = {
    built: () =>
      progress('web app', async () => ({ fetch: serveFolder(await buildWebApp(root)), close() {} })),
    live: () => progress('bundler', () => startLiveApp(root, http)),
    none: async () => ({ fetch: () => new Response('Not found', { status: 404 }), close() {} }),
  };
  const [backend, app] = await Promise.all([
    progress('database', () => openBackend({ root, url, databaseDir, storageDir, demo })),
    webApp[web](),
  ]);
  const media = serveMedia(root, dataDir, { watch: web === 'live' });
  const functions = serveFunctions({ root, url, ...backend });

  answer = (request) => {
    const { pathname, searchParams } = new URL(request.url);
    if (pathname === '/auth/v1/authorize' && searchParams.get('provider') === 'facebook') {
      return facebookSignIn(request, backend.fetch, backend.publicKey);
    }
    if (BACKEND.test(pathname)) return backend.fetch(request);
    if (pathname.startsWith('/functions/v1/')) return functions(request);
    if (pathname.startsWith('/media/')) return media.fetch(request);
    return app.fetch(request);
  };
  ready!();

  return {
    url,
    publicKey: backend.publicKey,
    secretKey: backend.secretKey,
    /** SQL as the owner of the database, past every policy. */
    sql: backend.sql,
    async close() {
      http.closeAllConnections();
      http.close();
      app.close();
      media.close();
      await backend.close();
      if (fresh) await rm(storageDir, { recursive: true, force: true });
    },
  };
}

export type RunningServer = Awaited<ReturnType<typeof startServer>>;
