import { networkInterfaces } from 'node:os';

import { type Progress, type RunningServer, startServer } from './server';

const started = Date.now();
const seconds = (since: number) => `${((Date.now() - since) / 1000).toFixed(1)} s`;

/** One line a step, with the seconds it took; a long one says every now and then that it is alive. */
const progress: Progress = async (what, work) => {
  const since = Date.now();
  const alive = setInterval(() => console.log(`  … ${what} (${seconds(since)})`), 10_000);
  try {
    const result = await work();
    console.log(`  ✓ ${what} (${seconds(since)})`);
    return result;
  } finally {
    clearInterval(alive);
  }
};

const neighbours = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter((address) => address.family === 'IPv4' && !address.internal)
    .map((address) => address.address);

let server: RunningServer | undefined;
let stopping = false;
/** Ctrl+C arrives twice: from the terminal and through the process that started this one. */
function stop() {
  if (stopping) return;
  stopping = true;
  Promise.resolve(server?.close()).then(
    () => process.exit(0),
    () => process.exit(1),
  );
}
for (const end of ['SIGINT', 'SIGTERM', 'disconnect']) process.on(end, stop);

async function main() {
  const port = Number(process.env.PORT || 3000);
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`PORT is "${process.env.PORT}", which is no port number.`);
  }
  console.log('\n  Velmora\n');
  server = await startServer({
    port,
    dataDir: process.env.DATA_DIR,
    web: process.argv.includes('--dev') ? 'live' : process.argv.includes('--backend') ? 'none' : 'built',
    progress,
  });
  // The first question makes the database read up on its own tables: better now than under a player's finger.
  fetch(`${server.url}/rest/v1/players?limit=1`, { headers: { apikey: server.publicKey } }).catch(
    () => undefined,
  );
  // Nor should the first picture wait until the generator has loaded.
  fetch(`${server.url}/media/assets/images/medals/gold-medal.webp`).catch(() => undefined);
  console.log(`\n  Ready after ${seconds(started)}: ${server.url}`);
  const [address] = neighbours();
  if (address)
    console.log(`  From a phone in the same network: http://${address}:${new URL(server.url).port}`);
  console.log('  Ctrl+C ends it.\n');
}

main().catch((error: NodeJS.ErrnoException) => {
  const message =
    error.code === 'EADDRINUSE'
      ? `Port ${process.env.PORT || 3000} is taken by another program. Stop it, or choose another: PORT=3001 npm start`
      : error.message;
  console.error(`\n  ${message}\n`);
  process.exit(1);
});
