// `npm run android` builds the app and starts it on a connected phone or an emulator. The backend runs on this
// computer, and adb forwards its port to the phone.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

import { fail, install, root } from './install.mjs';
import { startServerProcess } from './serverProcess.mjs';

install();

const port = process.env.PORT || '3000';
const address = `http://localhost:${port}`;

const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
const adbName = process.platform === 'win32' ? 'adb.exe' : 'adb';
const adbInSdk = sdk && path.join(sdk, 'platform-tools', adbName);
const adb = adbInSdk && existsSync(adbInSdk) ? adbInSdk : adbName;
const devices = spawnSync(adb, ['devices'], { encoding: 'utf8' });
if (devices.error) {
  fail(
    'The Android SDK was not found. Install Android Studio and set ANDROID_HOME to its SDK folder.\n' +
      '  Without it, the same app runs in a browser: npm start',
  );
}
if (!/\tdevice$/m.test(devices.stdout)) {
  fail(
    'No phone or emulator is connected. Start an emulator, or plug in a phone with USB debugging switched on.',
  );
}

const headers = { apikey: process.env.EXPO_PUBLIC_BACKEND_KEY || 'local-public-key' };
const isServerRunning = () =>
  fetch(`${address}/auth/v1/health`, { headers }).then(
    (response) => response.ok,
    () => false,
  );

/** Undefined when `npm start` runs already. */
let ownServer;
if (!(await isServerRunning())) {
  ownServer = startServerProcess('--backend');
  ownServer.server.on('exit', (code) => process.exit(code ?? 1));
  while (!(await isServerRunning())) await new Promise((resolve) => setTimeout(resolve, 500));
}

const reverse = spawnSync(adb, ['reverse', `tcp:${port}`, `tcp:${port}`], { encoding: 'utf8' });
if (reverse.status !== 0) fail(`The phone cannot reach this computer: ${reverse.stderr.trim()}`);

const app = spawn(process.execPath, [path.join(root, 'node_modules/expo/bin/cli'), 'run:android'], {
  cwd: root,
  stdio: 'inherit',
  env: {
    EXPO_PUBLIC_EXAMPLES: '1',
    ...process.env,
    EXPO_PUBLIC_BACKEND_URL: address,
    EXPO_PUBLIC_MEDIA_URL: `${address}/media`,
    // A file .env is for the published app.
    EXPO_NO_DOTENV: '1',
  },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => app.kill('SIGTERM'));
app.on('exit', (code) => {
  ownServer?.server.removeAllListeners('exit');
  ownServer?.stopServer();
  process.exitCode = code ?? 0;
});
