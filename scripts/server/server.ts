import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { getRequestListener } from '@hono/node-server';

import { openBackend } from './backend';
import { handleFacebookSignIn } from './facebook';
import { serveFunctions } from './functions';
import { serveMedia } from './media';
import { buildWebApp, serveFolder } from './webApp';
import { startBundler } from './bundler';

export type ProgressReporter = <T>(name: string, work: () => Promise<T>) => Promise<T>;

export type ServerOptions = {
  /** 0 chooses any free port. */
  port?: number;
  /** The folder for the database, uploaded pictures and generated media. `.data` by default. */
  dataDir?: string;
  /** For tests: an empty database in memory, and a temporary folder for uploads. */
  fresh?: boolean;
  /** Adds sample players with scores and visits. */
  demo?: boolean;
  /** Serves the production build, the bundler with live reload, or only the backend. */
  web?: 'built' | 'live' | 'none';
  progress?: ProgressReporter;
};

// Not __dirname: it is wrong when an ES module imports this file through tsx.
const root = path.resolve(__filename, '../../..');
const BACKEND_PATH = /^\/(rest|auth|storage)\/v1(\/|$)/;

/** Serves app, backend and media at one address. Resolves when all of them are ready. */
export async function startServer(options: ServerOptions = {}) {
  const { port = 0, fresh = false, demo = true, web = 'none', progress = (_, work) => work() } = options;
  const dataDir = path.resolve(root, options.dataDir || '.data');
  const storageDir = fresh ? await mkdtemp(path.join(tmpdir(), 'velmora-')) : path.join(dataDir, 'storage');

  // Listens first, so that a port in use is reported before the app is built.
  let handleRequest: (request: Request) => Response | Promise<Response>;
  let setReady: () => void;
  const ready = new Promise<void>((resolve) => (setReady = resolve));
  const http = createServer(
    getRequestListener(async (request) => {
      await ready;
      return handleRequest(request);
    }),
  );
  // After the default of five seconds, a client could send a request just when the server closes the idle connection.
  http.keepAliveTimeout = 60_000;
  await new Promise<void>((resolve, reject) => {
    http.once('error', reject);
    http.listen(port, resolve);
  });
  const url = `http://localhost:${(http.address() as AddressInfo).port}`;

  const databaseDir = fresh ? undefined : path.join(dataDir, 'database');
  const webApp = {
    built: () =>
      progress('web app', async () => ({ fetch: serveFolder(await buildWebApp(root)), close() {} })),
    live: () => progress('bundler', () => startBundler(root, http)),
    none: async () => ({ fetch: () => new Response('Not found', { status: 404 }), close() {} }),
  };
  const [backend, app] = await Promise.all([
    progress('database', () => openBackend({ root, url, databaseDir, storageDir, demo })),
    webApp[web](),
  ]);
  const media = serveMedia(root, dataDir, { watch: web === 'live' });
  const functions = serveFunctions({ root, url, ...backend });

  handleRequest = (request) => {
    const { pathname, searchParams } = new URL(request.url);
    if (pathname === '/auth/v1/authorize' && searchParams.get('provider') === 'facebook') {
      return handleFacebookSignIn(request, backend.fetch, backend.publicKey);
    }
    if (BACKEND_PATH.test(pathname)) return backend.fetch(request);
    if (pathname.startsWith('/functions/v1/')) return functions(request);
    if (pathname.startsWith('/media/')) return media.fetch(request);
    return app.fetch(request);
  };
  setReady!();

  return {
    url,
    publicKey: backend.publicKey,
    secretKey: backend.secretKey,
    /** Runs SQL as the owner of the database, without policies. */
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
