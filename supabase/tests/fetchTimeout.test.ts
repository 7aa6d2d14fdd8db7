import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';

import { fetchWithTimeout } from '@/services/server/fetchWithTimeout';

test('a response that stops half-way times out', async ({ mock }) => {
  const server = createServer((_, answer) => {
    answer.writeHead(200, { 'content-length': 100 });
    answer.write('{"id"', () => server.emit('begun'));
  });
  server.listen(0);
  await once(server, 'listening');
  mock.timers.enable({ apis: ['setTimeout'] });
  const { port } = server.address() as AddressInfo;
  const refused = assert.rejects(fetchWithTimeout(`http://localhost:${port}/rest/v1/players`), /timeout/);
  await once(server, 'begun');
  // The headers and the first bytes have arrived, and the client waits for the rest.
  await new Promise((resolve) => setImmediate(() => setImmediate(resolve)));
  mock.timers.tick(15_000);
  await refused;
  server.closeAllConnections();
  server.close();
});
