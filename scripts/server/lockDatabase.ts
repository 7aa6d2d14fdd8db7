import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** macOS refuses longer addresses of sockets, in bytes. */
const MAX_ADDRESS_BYTES = 100;

const isWindows = process.platform === 'win32';

/** Where the server of a database listens, the best place first. */
function lockAddresses(databaseDir: string): string[] {
  const name = `velmora-${createHash('sha1').update(databaseDir).digest('hex').slice(0, 16)}`;
  if (isWindows) return [`\\\\.\\pipe\\${name}`];
  const socket = `${databaseDir}.sock`;
  // Some shared folders cannot hold sockets.
  return [socket, path.relative('', socket), path.join(tmpdir(), `${name}.sock`)].filter(
    (address) => Buffer.byteLength(address) <= MAX_ADDRESS_BYTES,
  );
}

const isAnswered = (address: string) =>
  new Promise<boolean>((resolve) => {
    const socket = connect(address, () => {
      socket.destroy();
      resolve(true);
    });
    socket.on('error', () => resolve(false));
  });

const listen = (address: string) =>
  new Promise<Server>((resolve, reject) => {
    const server = createServer((socket) => socket.destroy());
    server.once('error', reject);
    // Another user of this computer must be able to find out too.
    server.listen({ path: address, writableAll: true }, () => resolve(server.unref()));
  });

/**
 * Two servers on one database would ruin it, and nothing in Postgres's own files stops them here. A socket tells
 * whether another server lives: a dead one never answers, while its process number may belong to any program by now,
 * and in a container to this very server. Resolves with what releases the database.
 */
export async function lockDatabase(databaseDir: string): Promise<() => void> {
  let failure: unknown;
  for (const address of lockAddresses(databaseDir)) {
    if (await isAnswered(address)) {
      throw new Error(
        'Velmora already runs on this database. Stop that server, or use another database: DATA_DIR=.data/second npm start',
      );
    }
    try {
      // A server that was killed leaves its socket behind.
      if (!isWindows) rmSync(address, { force: true });
      const server = await listen(address);
      return () => void server.close();
    } catch (error) {
      failure = error;
    }
  }
  throw failure;
}
