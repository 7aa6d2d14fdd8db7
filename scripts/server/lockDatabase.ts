import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { connect, createServer, type Server } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';

/** The limit for the path of a socket is 104 bytes on macOS and 108 on Linux. */
const MAX_ADDRESS_BYTES = 100;

const isWindows = process.platform === 'win32';

/** The possible addresses of the socket. The first one that works is used. */
function getSocketAddresses(databaseDir: string): string[] {
  const name = `velmora-${createHash('sha1').update(databaseDir).digest('hex').slice(0, 16)}`;
  if (isWindows) return [`\\\\.\\pipe\\${name}`];
  const socketFile = `${databaseDir}.sock`;
  // The temporary folder is for file systems without sockets, such as some shared folders.
  return [socketFile, path.relative('', socketFile), path.join(tmpdir(), `${name}.sock`)].filter(
    (address) => Buffer.byteLength(address) <= MAX_ADDRESS_BYTES,
  );
}

const isServerListening = (address: string) =>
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
    // Servers of other users must be able to connect too.
    server.listen({ path: address, writableAll: true }, () => resolve(server.unref()));
  });

/**
 * Makes sure that only one server uses a database, because two of them would destroy it. The server listens on a
 * socket, which nothing answers after the server has ended or was killed. A process number would not do: after a
 * restart it can belong to another program, and in a container every server has the same one. Resolves with a function
 * that unlocks the database.
 */
export async function lockDatabase(databaseDir: string): Promise<() => void> {
  let lastError: unknown;
  for (const address of getSocketAddresses(databaseDir)) {
    if (await isServerListening(address)) {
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
      lastError = error;
    }
  }
  throw lastError;
}
