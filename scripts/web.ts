/** `npm run web` builds the web app for publishing into dist/, with the settings of a file .env. */
import { rm } from 'node:fs/promises';
import path from 'node:path';

import { exportWebApp } from './server/webApp';

async function main() {
  const root = path.resolve(__dirname, '..');
  const folder = path.join(root, 'dist');
  await rm(folder, { recursive: true, force: true });
  await exportWebApp(root, folder, process.env);
  console.log(`The web app lies in ${folder}`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
