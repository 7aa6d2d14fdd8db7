import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { mkdir, rename, rm } from 'node:fs/promises';
import path from 'node:path';

import { chromium, type LaunchOptions } from 'playwright-core';

// Not __dirname: it is wrong when an ES module imports this file through tsx.
const root = path.resolve(__filename, '../..');

const args = [
  // Without a way to the internet a browser would otherwise be kept busy by its own errands.
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  // It draws 3D without a graphics card, and films a test picture.
  '--enable-unsafe-swiftshader',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];

/**
 * The browser of journeys and measurements. A package brings one along for Linux on ordinary processors; elsewhere it
 * is an installed Chrome, or else Playwright's own, which is fetched once.
 */
export async function browserOptions(): Promise<LaunchOptions> {
  const executablePath = process.env.CHROMIUM_PATH;
  if (executablePath) return { executablePath, args };
  if (process.platform === 'linux' && process.arch === 'x64') {
    return { executablePath: await unpacked(), args: ['--no-sandbox', ...args] };
  }
  const chrome = { channel: 'chrome', args };
  if (await starts(chrome)) return chrome;
  if (!(await starts({ args }))) fetchBrowser();
  return { args };
}

const starts = (options: LaunchOptions): Promise<boolean> =>
  chromium.launch(options).then(
    async (browser) => {
      await browser.close();
      return true;
    },
    () => false,
  );

/** In our own folder: one in the common folder for temporary files belongs to whoever was first. */
async function unpacked(): Promise<string> {
  const { version } = JSON.parse(
    readFileSync(path.join(root, 'node_modules/@sparticuz/chromium/package.json'), 'utf8'),
  ) as { version: string };
  const folder = path.join(root, `.data/browser-${version}`);
  const program = path.join(folder, 'chromium');
  if (existsSync(program)) return program;

  // Aside first: a stop halfway must not leave half a browser, and another command may unpack it now.
  const aside = `${folder}.${process.pid}`;
  await mkdir(aside, { recursive: true });
  const before = process.env.TMPDIR;
  // The package reads this when it begins, and knows no other way to be told.
  process.env.TMPDIR = aside;
  const { default: packaged } = await import('@sparticuz/chromium');
  const unpacking = packaged.executablePath();
  if (before === undefined) delete process.env.TMPDIR;
  else process.env.TMPDIR = before;
  await unpacking;
  await rename(aside, folder).catch(() => rm(aside, { recursive: true }));
  return program;
}

function fetchBrowser(): void {
  console.log('  Fetching a browser for the tests. This happens once and takes a minute or two.');
  const program = path.join(root, 'node_modules/playwright-core/cli.js');
  const { status } = spawnSync(process.execPath, [program, 'install', 'chromium', '--only-shell'], {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) {
    throw new Error('No browser could be fetched. Install Chrome, or name another: CHROMIUM_PATH=…');
  }
}

// `npm test` has it ready before it begins, since it shows nothing of what its checks say.
if (require.main === module) void browserOptions();
