import { spawn } from 'node:child_process';
import { request as ask, type IncomingMessage, type Server } from 'node:http';
import { createServer, type AddressInfo, type Socket } from 'node:net';

import { environment } from './environment';
import { expo } from './webApp';

async function freePort(): Promise<number> {
  const probe = createServer();
  await new Promise<void>((resolve) => probe.listen(0, resolve));
  const { port } = probe.address() as AddressInfo;
  await new Promise((resolve) => probe.close(resolve));
  return port;
}

/**
 * Expo's bundler with live reload, behind the address of everything else: pages through `fetch`, its
 * reload channel through the server's upgrade event.
 */
export async function startLiveApp(root: string, server: Server) {
  const port = await freePort();
  const bundler = spawn(process.execPath, [expo, 'start', '--offline', '--port', String(port)], {
    cwd: root,
    env: { ...environment, CI: '', EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1', BROWSER: 'none' },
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
    const forward = ask(`${bundlerUrl}${request.url}`, { headers: request.headers });
    forward.on('upgrade', (answer, upstream) => {
      const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}\r\n`);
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
      // `fetch` unpacks by itself and would leave the packed size and encoding in the headers.
      headers.set('accept-encoding', 'identity');
      const answer = await fetch(`${bundlerUrl}${pathname}${search}`, {
        method: request.method,
        headers,
        body: request.body,
        redirect: 'manual',
        ...(request.body && { duplex: 'half' }),
      } as RequestInit);
      return new Response(answer.body, { status: answer.status, headers: answer.headers });
    },
    close: () => bundler.kill(),
  };
}
