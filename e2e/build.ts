import path from 'node:path';

import { buildWebApp } from '../scripts/server/webApp';

/** Once for all workers; their servers then find the build finished. */
export default async function build(): Promise<void> {
  await buildWebApp(path.resolve(__dirname, '..'));
}
