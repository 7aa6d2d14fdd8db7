// Checks the version of Node and installs missing packages. It cannot import any of them: a fresh clone has none.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

const MIN_NODE_VERSION = [20, 19];

export function fail(message) {
  console.error(`\n  ${message}\n`);
  process.exit(1);
}

/** Whether node_modules matches the lock file. Optional packages may be missing: some are for other platforms. */
function isInstalled() {
  const installedFile = path.join(root, 'node_modules/.package-lock.json');
  if (!existsSync(installedFile)) return false;
  const readPackages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
  const installed = readPackages(installedFile);
  return Object.entries(readPackages(path.join(root, 'package-lock.json'))).every(
    ([name, wanted]) =>
      !name ||
      wanted.optional ||
      (installed[name]?.version === wanted.version && existsSync(path.join(root, name))),
  );
}

export function install() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  const [minMajor, minMinor] = MIN_NODE_VERSION;
  if (major < minMajor || (major === minMajor && minor < minMinor)) {
    fail(`Velmora needs Node ${MIN_NODE_VERSION.join('.')} or later. This is Node ${process.versions.node}.`);
  }
  if (isInstalled()) return;
  console.log('  Installing packages. This happens once and takes a minute or two.');
  const npm = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (npm.status !== 0) fail('The packages could not be installed. The lines above say why.');
}
