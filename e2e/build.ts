import path from 'node:path';

import { browserOptions } from '../scripts/browser';
import { buildWebApp } from '../scripts/server/webApp';

/** Unpacks the browser and builds the web app once, before the workers start. */
export default async function build(): Promise<void> {
  await browserOptions();
  await buildWebApp(path.resolve(__dirname, '..'));
}
