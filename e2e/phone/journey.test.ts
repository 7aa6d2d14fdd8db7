import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import path from 'node:path';
import { after, before, test } from 'node:test';
import { promisify } from 'node:util';

import { DEMO_ACCOUNT, DEMO_PARTNER } from '../../src/data/demoAccount';
import { backendForTests } from '../../supabase/tests/setup';
import { Phone } from './phone';

const run = promisify(execFile);
const root = path.resolve(__dirname, '../..');
const folder = path.join(root, '.data/test-android');
/** The computer, as an emulator sees it. */
const COMPUTER = 'http://10.0.2.2:3000';
const OBORISHTE = { latitude: 42.527, longitude: 24.11 };

const { starting } = backendForTests({ demo: true });
let phone: Phone;
let compiled: Promise<unknown>;

/** The text that a release hands to Hermes, the phone's engine. */
async function bundle(): Promise<string> {
  const expo = path.join(root, 'node_modules/expo/bin/cli');
  const plain = ['--no-bytecode', '--no-minify', '--output-dir', folder];
  await run(process.execPath, [expo, 'export', '--platform', 'android', ...plain], {
    cwd: root,
    env: {
      ...process.env,
      EXPO_NO_DOTENV: '1',
      EXPO_PUBLIC_EXAMPLES: '1',
      EXPO_PUBLIC_BACKEND_URL: COMPUTER,
      EXPO_PUBLIC_MEDIA_URL: `${COMPUTER}/media`,
    },
  });
  const scripts = path.join(folder, '_expo/static/js/android');
  return path.join(scripts, readdirSync(scripts)[0]!);
}

/** Without the optimizer, which would think for a minute and find no more faults. */
function compile(app: string) {
  const programs: Partial<Record<string, string>> = {
    darwin: 'osx-bin/hermesc',
    win32: 'win64-bin/hermesc.exe',
  };
  const program = programs[process.platform] ?? 'linux64-bin/hermesc';
  return run(path.join(root, 'node_modules/hermes-compiler/hermesc', program), [
    ...['-w', '-O0', '-emit-binary', '-out', `${app}.hbc`],
    app,
  ]);
}

/** The phone's network ends at the local server. */
async function ask(address: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  if (!String(address).startsWith(COMPUTER)) throw new Error('No network');
  const { url } = await starting;
  return fetch(String(address).replace(COMPUTER, url), init);
}

before(async () => {
  const app = await bundle();
  compiled = compile(app);
  // Whoever waits for it below hears of a fault.
  compiled.catch(() => undefined);
  phone = new Phone(readFileSync(app, 'utf8'), ask, OBORISHTE);
});

after(async () => {
  await compiled?.catch(() => undefined);
  await rm(folder, { recursive: true, force: true });
});

const PAGES = {
  map: '219 Национални обекта',
  leaderboard: 'Пълна класация',
  shop: 'X2 БУСТЕР',
  chat: 'Старият пътешественик',
  settings: DEMO_ACCOUNT.email,
  profile: 'Паспорт на пътешественика',
  badges: 'Ученик на Вазов',
  cards: 'Карти на героите',
  heroes: 'Герои на България',
  'hero/levski': 'Разговаряй с Васил Левски',
  missions: 'Проследи историческите маршрути',
  'route/levski-path': 'Рождението на Апостола',
  myths: '14 чудовища',
  'myth/place/perperikon': 'myth-place',
  artifacts: 'AR Колекция',
  poetry: 'Поезия & Проза',
  'trip-planner': 'Откъде тръгваш?',
  transfer: 'Избери получател',
  'transfer-history': 'За кураж преди Вихрен!',
  'nto/64': 'site-page',
};

/** Nothing may go wrong on the way to these words, or to what has this name for tests. */
async function leadsTo(words: string, step: () => Promise<void>) {
  assert.ok(!phone.text.includes(words), `"${words}" was there before`);
  await step();
  const faults = phone.faults.splice(0);
  assert.ok(!faults.length, `On the way to "${words}":\n${faults.join('\n\n')}`);
  assert.ok(phone.text.includes(words), `"${words}" is missing:\n${phone.text.slice(-2000)}`);
}

async function signIn({ email, password }: typeof DEMO_ACCOUNT | typeof DEMO_PARTNER, button: string) {
  await phone.type('email', email);
  await phone.type('password', password);
  await phone.press(button);
}

// One test, for a page that cannot be drawn takes all after it along.
test('leads a traveller through every page and a check-in, and a partner to the own house', async () => {
  await leadsTo('Да започваме!', () => phone.wait(6000));
  await leadsTo('Нямаш акаунт?', () => phone.press('Пропусни'));
  await leadsTo('Моята колекция', () => signIn(DEMO_ACCOUNT, 'login'));
  for (const [address, words] of Object.entries(PAGES)) await leadsTo(words, () => phone.open(address));

  await leadsTo('Обект #81', () => phone.open('nto/81'));
  await leadsTo('stamp-drop', () => phone.press('check-in'));
  await phone.wait(5000);
  await leadsTo('quiz-invitation', () => phone.press('stamp-drop'));
  await leadsTo('slot-machine', () => phone.press('decline-quiz'));
  await leadsTo('slot-close', () => phone.wait(20_000));
  await leadsTo('reward-summary', () => phone.press('slot-close'));
  await phone.wait(3000);
  await phone.press('summary-done');

  await leadsTo('partner-login', () => phone.open('(business)/login'));
  await leadsTo('Къща за гости', () => signIn(DEMO_PARTNER, 'partner-sign-in'));
});

test('can be compiled for a phone', async () => void (await compiled));
