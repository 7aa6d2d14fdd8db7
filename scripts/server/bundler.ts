import { spawn } from 'node:child_process';
import { request as sendRequest, type IncomingMessage, type Server } from 'node:http';
import { createServer, type AddressInfo, type Socket } from 'node:net';

import { serverEnvironment } from './environment';
import { EXPO_CLI } from './webApp';

async function findFreePort(): Promise<number> {
  const server = createServer();
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  await new Promise((resolve) => server.close(resolve));
  return port;
}

/**
 * Starts Expo's bundler with live reload, and forwards requests to it: pages by `fetch`, and the WebSocket for reloads
 * by the upgrade event of the server.
 */
export async function startBundler(root: string, server: Server) {
  const port = await findFreePort();
  const bundler = spawn(process.execPath, [EXPO_CLI, 'start', '--offline', '--port', String(port)], {
    cwd: root,
    env: {
      ...serverEnvironment,
      CI: '',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_TYPESCRIPT_SETUP: '1',
      BROWSER: 'none',
    },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  process.once('exit', () => bundler.kill());
  const bundlerUrl = `http://localhost:${port}`;
  for (let tries = 0; ; tries += 1) {
    if (bundler.exitCode !== null) throw new Error('The bundler stopped. The lines above say why.');
    if (
      await fetch(`${bundlerUrl}/status`).then(
        (status) => status.ok,
        () => false,
      )
    )
      break;
    if (tries > 240) throw new Error('The bundler did not start within two minutes.');
    await new Promise((resolve) => setTimeout(resolve, 500));
  }

  server.on('upgrade', (request: IncomingMessage, socket: Socket, head: Buffer) => {
    const forward = sendRequest(`${bundlerUrl}${request.url}`, { headers: request.headers });
    forward.on('upgrade', (response, upstream) => {
      const headers = Object.entries(response.headers).map(([name, value]) => `${name}: ${value}\r\n`);
      socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
      upstream.write(head);
      upstream.pipe(socket).pipe(upstream);
      upstream.on('error', () => socket.destroy());
    });
    forward.on('error', () => socket.destroy());
    socket.on('error', () => forward.destroy());
    forward.end();
  });

  return {
    async fetch(request: Request): Promise<Response> {
      const { pathname, search } = new URL(request.url);
      const headers = new Headers(request.headers);
      // `fetch` decompresses the body, but keeps the headers for the compressed one.
      headers.set('accept-encoding', 'identity');
      const response = await fetch(`${bundlerUrl}${pathname}${search}`, {
        method: request.method,
        headers,
        body: request.body,
        redirect: 'manual',
        ...(request.body && { duplex: 'half' }),
      } as RequestInit);
      return new Response(response.body, { status: response.status, headers: response.headers });
    },
    close: () => bundler.kill(),
  };
}
