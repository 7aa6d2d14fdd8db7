import { existsSync } from 'node:fs';
import path from 'node:path';

import type { LaunchOptions } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onThisMachine(): string | undefined {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  return (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => NAMES.map((name) => path.join(folder, name)))
    .find(existsSync);
}

/** A browser for journeys and measurements: the machine's own, else the one that comes as a package. */
export async function browserOptions(): Promise<LaunchOptions> {
  // A machine without a way to the internet would otherwise be kept busy by the browser's own errands.
  const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync'];
  const own = onThisMachine();
  if (own) return { executablePath: own, args: quiet };
  const { default: packaged } = await import('@sparticuz/chromium');
  return { executablePath: await packaged.executablePath(), args: [...packaged.args, ...quiet] };
}
