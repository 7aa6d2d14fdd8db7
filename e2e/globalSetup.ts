import path from 'node:path';

import { getBrowserLaunchOptions } from '../scripts/browser';
import { buildWebApp } from '../scripts/server/webApp';

/** Unpacks the browser and builds the web app once, before the workers start. */
export default async function build(): Promise<void> {
  await getBrowserLaunchOptions();
  await buildWebApp(path.resolve(__dirname, '..'));
}
