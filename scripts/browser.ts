import type { LaunchOptions } from 'playwright-core';

/** Without a way to the internet a browser would otherwise be kept busy by its own errands. */
const quiet = ['--disable-background-networking', '--disable-component-update', '--disable-sync'];

/** It draws 3D without a graphics card, and films a test picture. */
const equipped = [
  '--enable-unsafe-swiftshader',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];

/** The browser of journeys and measurements: the packaged one, so that every machine tests with the same. */
export async function browserOptions(): Promise<LaunchOptions> {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen) return { executablePath: chosen, args: [...quiet, ...equipped] };
  const { default: packaged } = await import('@sparticuz/chromium');
  // The package's own arguments are made for cloud functions: `--single-process` ends it at the second window.
  return {
    executablePath: await packaged.executablePath(),
    args: ['--no-sandbox', ...quiet, ...equipped],
  };
}
