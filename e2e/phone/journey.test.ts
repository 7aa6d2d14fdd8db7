import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import path from 'node:path';
import { after, before, test } from 'node:test';
import { promisify } from 'node:util';

import { DEMO_ACCOUNT, DEMO_PARTNER_ACCOUNT } from '../../src/data/demoAccount';
import { startTestBackend } from '../../supabase/tests/setup';
import { Phone } from './phone';

const run = promisify(execFile);
const root = path.resolve(__dirname, '../..');
const folder = path.join(root, '.data/test-android');
/** The address of the computer in an emulator. */
const COMPUTER_URL = 'http://10.0.2.2:3000';
const OBORISHTE = { latitude: 42.527, longitude: 24.11 };

const { starting } = startTestBackend({ demo: true });
let phone: Phone;
let compiled: Promise<unknown>;

/** Exports the Android bundle as JavaScript, before Hermes compiles it. */
async function exportBundle(): Promise<string> {
  const expo = path.join(root, 'node_modules/expo/bin/cli');
  const options = ['--no-bytecode', '--no-minify', '--output-dir', folder];
  await run(process.execPath, [expo, 'export', '--platform', 'android', ...options], {
    cwd: root,
    env: {
      ...process.env,
      EXPO_NO_DOTENV: '1',
      EXPO_PUBLIC_EXAMPLES: '1',
      EXPO_PUBLIC_BACKEND_URL: COMPUTER_URL,
      EXPO_PUBLIC_MEDIA_URL: `${COMPUTER_URL}/media`,
    },
  });
  const scripts = path.join(folder, '_expo/static/js/android');
  return path.join(scripts, readdirSync(scripts)[0]!);
}

/** Compiles without optimizations: they take a minute and find no other errors. */
function compileWithHermes(bundleFile: string) {
  const programs: Partial<Record<string, string>> = {
    darwin: 'osx-bin/hermesc',
    win32: 'win64-bin/hermesc.exe',
  };
  const program = programs[process.platform] ?? 'linux64-bin/hermesc';
  return run(path.join(root, 'node_modules/hermes-compiler/hermesc', program), [
    ...['-w', '-O0', '-emit-binary', '-out', `${bundleFile}.hbc`],
    bundleFile,
  ]);
}

/** The link of a confirmation mail, as the page in the browser hands it over to the app. */
let confirmationLink = '';

/** The network of the phone, which reaches only the local server. */
async function fetchFromServer(address: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  if (!String(address).startsWith(COMPUTER_URL)) throw new Error('No network');
  const { url } = await starting;
  const response = await fetch(String(address).replace(COMPUTER_URL, url), init);
  if (!String(address).includes('/auth/v1/signup')) return response;
  // A hosted server answers without a session, which comes with the link in the mail.
  const { refresh_token, user } = await response.json();
  const page = new URL(new URL(String(address)).searchParams.get('redirect_to')!);
  confirmationLink = `${page.pathname.slice(1)}${page.search}&refresh_token=${refresh_token}`;
  return Response.json(user);
}

before(async () => {
  const bundleFile = await exportBundle();
  compiled = compileWithHermes(bundleFile);
  // The last test awaits it and reports errors.
  compiled.catch(() => undefined);
  phone = new Phone(readFileSync(bundleFile, 'utf8'), fetchFromServer, OBORISHTE);
});

after(async () => {
  await compiled?.catch(() => undefined);
  await rm(folder, { recursive: true, force: true });
});

/** A text or a testID on each page. */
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

/** Runs a step and expects it to show this text or testID without any error. */
async function expectAfter(expected: string, step: () => Promise<void>) {
  assert.ok(!phone.text.includes(expected), `"${expected}" was there before`);
  await step();
  const errors = phone.errors.splice(0);
  assert.ok(!errors.length, `Errors before "${expected}":\n${errors.join('\n\n')}`);
  assert.ok(phone.text.includes(expected), `"${expected}" is missing:\n${phone.text.slice(-2000)}`);
}

async function signIn({ email, password }: Record<'email' | 'password', string>, button: string) {
  await phone.type('email', email);
  await phone.type('password', password);
  await phone.press(button);
}

// One test: after an error in a page the app does not render the next ones.
test('every page opens, a player checks in, and a partner signs in', async () => {
  await expectAfter('Да започваме!', () => phone.wait(6000));
  await expectAfter('Нямаш акаунт?', () => phone.press('Пропусни'));

  await expectAfter('register-screen', () => phone.press('Нямаш акаунт? Регистрирай се'));
  await phone.type('name', 'Елена');
  await phone.type('confirmation', 'secret1');
  await phone.press('consent');
  await expectAfter('Регистрацията е успешна!', () =>
    signIn({ email: 'elena@velmora.example', password: 'secret1' }, 'register'),
  );
  await expectAfter('Имейлът е потвърден!', () => phone.open(confirmationLink));
  await expectAfter('Моята колекция', () => phone.press('Продължи'));
  await expectAfter('elena@velmora.example', () => phone.open('settings'));
  await phone.press('sign-out');
  await expectAfter('Нямаш акаунт?', () => phone.press('Излез'));

  await expectAfter('Моята колекция', () => signIn(DEMO_ACCOUNT, 'login'));
  await expectAfter('hero-unlock-reveal', () => phone.open('hero/levski'));
  // Players who do not want to scratch the card can go back.
  await phone.goBack();
  assert.ok(!phone.text.includes('hero-page'), 'The back button does not leave the hero');
  for (const [address, text] of Object.entries(PAGES)) await expectAfter(text, () => phone.open(address));

  await expectAfter('Обект #81', () => phone.open('nto/81'));
  await expectAfter('stamp-drop', () => phone.press('check-in'));
  await phone.wait(5000);
  await expectAfter('quiz-invitation', () => phone.press('stamp-drop'));
  await expectAfter('slot-machine', () => phone.press('decline-quiz'));
  await expectAfter('slot-close', () => phone.wait(20_000));
  await expectAfter('reward-summary', () => phone.press('slot-close'));
  await phone.wait(3000);
  await phone.press('summary-done');

  await expectAfter('partner-login', () => phone.open('(business)/login'));
  await expectAfter('Къща за гости', () => signIn(DEMO_PARTNER_ACCOUNT, 'partner-sign-in'));
});

test('Hermes can compile the app', async () => void (await compiled));
