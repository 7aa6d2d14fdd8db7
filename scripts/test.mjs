// `npm test` runs all checks that a change must pass. `npm test types jest` runs only these.
import { spawn, spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, readdirSync, rmSync, symlinkSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';

import { fail, install, root } from './install.mjs';

install();

const node = process.execPath;
const tool = (name, ...args) => [node, path.join(root, 'node_modules', name), ...args];
/** The test files that run at once. Each takes up to 1 GB of memory, so more cores do not mean more processes. */
const concurrency = Math.min(4, availableParallelism());
/** Lists the files itself, because Node 20 does not support patterns. */
function nodeTests(folder) {
  const files = readdirSync(path.join(root, folder), { recursive: true })
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => path.join(root, folder, name));
  // Without files, node would search for tests itself and run this script.
  if (!files.length) return null;
  const options = ['--test', '--test-reporter=dot', `--test-concurrency=${concurrency}`];
  return [node, '--experimental-websocket', '--import', 'tsx', ...options, ...files];
}
const typescript = 'typescript/bin/tsc';
const native = path.join(root, '.data/test-native');

/** A copy of the app for `expo prebuild`, which would otherwise overwrite an existing folder `android`. */
function copyAppForPrebuild() {
  rmSync(native, { recursive: true, force: true });
  mkdirSync(native, { recursive: true });
  for (const part of ['package.json', 'app.config.ts', 'tsconfig.json', 'assets', 'modules']) {
    cpSync(path.join(root, part), path.join(native, part), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(native, 'node_modules'), 'junction');
}

/**
 * The checks of a group run at the same time, the groups one after the other: tests in a browser need the whole
 * computer, and a laptop with 8 GB of memory has no room for two type checks at once.
 */
const groups = [
  {
    types: tool(typescript, '--noEmit', '-p', 'tsconfig.json'),
    lint: tool('eslint/bin/eslint.js', '--max-warnings=0', '.'),
    // Imports in a circle, also of types only. ESLint has a rule for this too, but it takes a minute.
    circles: tool('oxlint/bin/oxlint', '--config=scripts/circles.json'),
    // Finds promises without await. Only in `src`, because it reports false errors in tests of node:test.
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
  { jest: tool('jest/bin/jest.js', '--silent', `--maxWorkers=${concurrency}`) },
  {
    'types-web': tool(typescript, '--noEmit', '-p', 'tsconfig.web.json'),
    media: nodeTests('media'),
  },
  {
    database: nodeTests('supabase'),
    native: tool('expo/bin/cli', 'prebuild', '--platform', 'android', '--no-install', native),
  },
  { android: nodeTests('e2e/phone') },
  { journeys: tool('@playwright/test/cli.js', 'test') },
];

const chosen = process.argv.slice(2);
const names = groups.flatMap(Object.keys);
const unknown = chosen.find((name) => !names.includes(name));
if (unknown) fail(`There is no check "${unknown}". There are: ${names.join(', ')}.`);

function run(name, [command, ...args]) {
  return new Promise((resolve) => {
    const startedAt = Date.now();
    let output = '';
    // A file .env is for the published app, so checks must not depend on it.
    const env = { ...process.env, EXPO_NO_DOTENV: '1', CI: '1', FORCE_COLOR: '0' };
    const child = spawn(command, args, { cwd: root, env });
    child.stdout.on('data', (data) => (output += data));
    child.stderr.on('data', (data) => (output += data));
    child.on('close', (code) => {
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(0);
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output.trimEnd().split('\n').slice(-200).join('\n'));
      resolve(code === 0);
    });
  });
}

copyAppForPrebuild();
if (!chosen.length || chosen.includes('journeys')) {
  // Downloads the browser now, with a message: the output of the checks is hidden unless they fail.
  spawnSync(node, ['--import', 'tsx', path.join(root, 'scripts/browser.ts')], {
    cwd: root,
    stdio: 'inherit',
  });
}
const results = [];
for (const group of groups) {
  const checks = Object.entries(group).filter(
    ([name, command]) => command && (chosen.length === 0 || chosen.includes(name)),
  );
  results.push(...(await Promise.all(checks.map(([name, command]) => run(name, command)))));
}
rmSync(native, { recursive: true, force: true });

const passed = results.filter(Boolean).length;
console.log(`\n${passed} passed, ${results.length - passed} failed`);
process.exit(passed === results.length ? 0 : 1);
