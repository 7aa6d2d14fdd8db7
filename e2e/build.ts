import path from 'node:path';

import { browserOptions } from '../scripts/browser';
import { buildWebApp } from '../scripts/server/webApp';

/** Once for all workers: their servers then find the build finished, and the packaged browser lies unpacked. */
export default async function build(): Promise<void> {
  await browserOptions();
  await buildWebApp(path.resolve(__dirname, '..'));
}
