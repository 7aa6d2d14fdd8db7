import { networkInterfaces } from 'node:os';

import { type ProgressReporter, type RunningServer, startServer } from './server';

const startedAt = Date.now();
const secondsSince = (since: number) => `${((Date.now() - since) / 1000).toFixed(1)} s`;

/** Prints a line for each step with its duration, and another one every ten seconds while it runs. */
const logProgress: ProgressReporter = async (name, work) => {
  const since = Date.now();
  const timer = setInterval(() => console.log(`  … ${name} (${secondsSince(since)})`), 10_000);
  try {
    const result = await work();
    console.log(`  ✓ ${name} (${secondsSince(since)})`);
    return result;
  } finally {
    clearInterval(timer);
  }
};

const getNetworkAddresses = () =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter((address) => address.family === 'IPv4' && !address.internal)
    .map((address) => address.address);

let server: RunningServer | undefined;
let isStopping = false;
/** Called twice after Ctrl+C: by the signal and when the parent process disconnects. */
function stop() {
  if (isStopping) return;
  isStopping = true;
  Promise.resolve(server?.close()).then(
    () => process.exit(0),
    () => process.exit(1),
  );
}
for (const event of ['SIGINT', 'SIGTERM', 'disconnect']) process.on(event, stop);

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
    progress: logProgress,
  });
  // The first request to the database and to the media generator is slow, so the server sends both itself.
  fetch(`${server.url}/rest/v1/players?limit=1`, { headers: { apikey: server.publicKey } }).catch(
    () => undefined,
  );
  fetch(`${server.url}/media/assets/images/medals/gold-medal.webp`).catch(() => undefined);
  console.log(`\n  Ready after ${secondsSince(startedAt)}: ${server.url}`);
  const [address] = getNetworkAddresses();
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
