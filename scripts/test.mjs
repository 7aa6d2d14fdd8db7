// Everything that must hold before a change goes in: `npm test`, or `npm test types jest` for some of it.
import { spawn, spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';

import { fail, install, root } from './install.mjs';

install();

const node = process.execPath;
const tool = (name, ...args) => [node, path.join(root, 'node_modules', name), ...args];
/** Node 20 does not read patterns, so the files are found here. */
function nodeTests(folder) {
  const files = readdirSync(path.join(root, folder), { recursive: true })
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => path.join(root, folder, name));
  // Without a file, node would look for tests everywhere and find this script.
  if (!files.length) return null;
  return [node, '--experimental-websocket', '--import', 'tsx', '--test', '--test-reporter=dot', ...files];
}
const typescript = 'typescript/bin/tsc';
const native = path.join(root, '.data/test-native');

/** The Android project is written beside the app, so that nobody's own `android` folder is touched. */
function copyForNative() {
  rmSync(native, { recursive: true, force: true });
  mkdirSync(native, { recursive: true });
  for (const part of ['package.json', 'app.config.ts', 'tsconfig.json', 'assets', 'modules']) {
    cpSync(path.join(root, part), path.join(native, part), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(native, 'node_modules'), 'junction');
}

/** Checks of one row run side by side, the rows one after the other: a browser wants the machine for itself. */
const plan = [
  {
    types: tool(typescript, '--noEmit', '-p', 'tsconfig.json'),
    'types-web': tool(typescript, '--noEmit', '-p', 'tsconfig.web.json'),
    lint: tool('eslint/bin/eslint.js', '--max-warnings=0', '.'),
    // ESLint has a rule for this too, and thinks about it for a minute.
    circles: tool('oxlint/bin/oxlint', '--import-plugin', '--allow=all', '--deny=import/no-cycle'),
    // Promises that nobody waits for. Outside `src` it stumbles over the tests of node.
    promises: tool(
      'oxlint/bin/oxlint',
      '--type-aware',
      '--allow=all',
      '--deny=typescript/no-floating-promises',
      '--deny=typescript/no-misused-promises',
      'src',
    ),
    format: tool('prettier/bin/prettier.cjs', '--check', '--log-level=warn', '.'),
  },
  { jest: tool('jest/bin/jest.js', '--silent') },
  {
    database: nodeTests('supabase'),
    media: nodeTests('media'),
    native: tool('expo/bin/cli', 'prebuild', '--platform', 'android', '--no-install', native),
  },
  { android: nodeTests('e2e/phone') },
  { journeys: tool('@playwright/test/cli.js', 'test') },
];

const chosen = process.argv.slice(2);
const known = plan.flatMap(Object.keys);
const unknown = chosen.find((name) => !known.includes(name));
if (unknown) fail(`There is no check "${unknown}". There are: ${known.join(', ')}.`);

function run(name, [command, ...args]) {
  return new Promise((resolve) => {
    const began = Date.now();
    let output = '';
    // A file .env is for what goes online: no check may depend on it.
    const env = { ...process.env, EXPO_NO_DOTENV: '1', CI: '1', FORCE_COLOR: '0' };
    const child = spawn(command, args, { cwd: root, env });
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - began) / 1000).toFixed(0);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.trimEnd().split('\n').slice(-200).join('\n'));
      resolve(code === 0);
    });
  });
}

copyForNative();
if (!chosen.length || chosen.includes('journeys')) {
  // Where it must be fetched first, that is said now: what the checks print is shown only when they fail.
  spawnSync(node, ['--import', 'tsx', path.join(root, 'scripts/browser.ts')], {
    cwd: root,
    stdio: 'inherit',
  });
}
const results = [];
for (const row of plan) {
  const checks = Object.entries(row).filter(
    ([name, command]) => command && (chosen.length === 0 || chosen.includes(name)),
  );
  results.push(...(await Promise.all(checks.map(([name, command]) => run(name, command)))));
}
rmSync(native, { recursive: true, force: true });

const passed = results.filter(Boolean).length;
console.log(`\n${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);
