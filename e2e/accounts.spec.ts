import path from 'node:path';

import { expect, test } from './fixtures';

const picture = path.resolve(__dirname, '../assets/images/favicon.png');

test('registers, signs out and in, changes language and picture, and deletes the account', async ({
  page,
  server,
}) => {
  const email = 'elena@velmora.example';
  const press = (testId: string) => page.getByTestId(testId).click();
  const write = (testId: string, text: string) => page.getByTestId(testId).fill(text);

  await test.step('registers', async () => {
    await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
    await page.goto('/register');
    await write('name', 'Елена Петрова');
    await write('email', email);
    await write('password', 'secret1');
    await write('confirmation', 'secret1');
    await press('consent');
    await press('register');
    // The local server needs no confirmation of the address.
    await page.waitForURL('**/home');
  });

  await test.step('signs out, and in again', async () => {
    await page.goto('/settings');
    await expect(page.getByText('Елена Петрова')).toBeVisible();
    await expect(page.getByText(email)).toBeVisible();
    await press('sign-out');
    await page.getByText('Излез', { exact: true }).click();
    await page.waitForURL('**/login');
    await write('email', email);
    await write('password', 'wrong');
    await press('login');
    await expect(page.getByRole('alert')).toContainText('Грешен имейл или парола');
    await write('password', 'secret1');
    await press('login');
    await page.waitForURL((url) => url.pathname !== '/login');
  });

  await test.step('changes the language', async () => {
    await page.goto('/settings');
    await press('language');
    await press('language-en');
    await expect(page.getByText('Preferences', { exact: false }).first()).toBeVisible();
    await page.reload();
    await expect(page.getByTestId('sign-out')).toContainText(/sign out/i);
  });

  await test.step('uploads a picture', async () => {
    await press('player-card');
    const choosing = page.waitForEvent('filechooser');
    await press('change-picture');
    await (await choosing).setFiles(picture);
    const avatar = page.getByTestId('profile').getByTestId('avatar').locator('img');
    await expect(avatar).toHaveAttribute('src', /avatars\/.+\/avatar\.png\?/);
    await expect
      .poll(() => avatar.evaluate((image: HTMLImageElement) => image.naturalWidth))
      .toBeGreaterThan(0);
  });

  await test.step('deletes the account with all its data', async () => {
    const count = async () => {
      const [row] = await server.sql<Record<string, number>>(
        `select (select count(*)::int from auth.users where email = $1) as logins,
                (select count(*)::int from public.users where display_name = 'Елена Петрова') as players,
                (select count(*)::int from storage.objects where bucket_id = 'avatars') as pictures`,
        [email],
      );
      return row;
    };
    expect(await count()).toEqual({ logins: 1, players: 1, pictures: 1 });
    await page.goto('/settings');
    await press('delete-account');
    await page.getByText('Delete', { exact: true }).click();
    await page.getByText('Delete forever').click();
    await page.waitForURL('**/login');
    expect(await count()).toEqual({ logins: 0, players: 0, pictures: 0 });

    await write('email', email);
    await write('password', 'secret1');
    await press('login');
    await expect(page.getByRole('alert')).toBeVisible();
  });
});

test('the space bar ticks a box once, and turns a switch', async ({ page }) => {
  await page.goto('/register');
  await page.getByTestId('consent').press('Space');
  await expect(page.getByTestId('consent')).toBeChecked();
  await page.goto('/settings');
  await page.getByTestId('narrator').press('Space');
  await expect(page.getByTestId('narrator')).not.toBeChecked();
});

test('a guest who signs in with Facebook keeps the visits', async ({ page, context, server }) => {
  await page.addInitScript(() => {
    localStorage.setItem('hasSeenOnboarding', '1');
    if (localStorage.getItem('nto-local-xp')) return;
    localStorage.setItem('nto-visited-sites', '[64]');
    localStorage.setItem('nto-local-xp', '250');
  });
  await page.goto('/login');
  const opening = context.waitForEvent('page');
  await page.getByTestId('facebook').click();
  const consent = await opening;
  await consent.getByRole('textbox').fill('Мария Петрова');
  await consent.getByRole('button').click();
  await page.waitForURL('**/home');
  await page.goto('/settings');
  await expect(page.getByText('Мария Петрова')).toBeVisible();
  await expect(page.getByTestId('xp')).toHaveText('250 / 300 XP');
  await expect
    .poll(() => server.sql(`select visited_nto_ids from users where display_name = 'Мария Петрова'`))
    .toEqual([{ visited_nto_ids: [64] }]);
});

test('the link in a confirmation mail signs in where the registration was sent, and leads on elsewhere', async ({
  page,
  browser,
  baseURL,
}) => {
  let link = '';
  let appLink = '';
  // The local server needs no confirmation. A hosted one answers without a session, and sends it with the link in the mail.
  await page.route('**/auth/v1/signup*', async (route) => {
    const { access_token, refresh_token, user } = await (await route.fetch()).json();
    const target = new URL(new URL(route.request().url()).searchParams.get('redirect_to')!);
    const answer = new URLSearchParams({ access_token, refresh_token, token_type: 'bearer', type: 'signup' });
    link = `${target.pathname}${target.search}#${answer}`;
    appLink = `velmora:/${target.pathname}${target.search}&refresh_token=${refresh_token}`;
    await route.fulfill({ json: user });
  });
  await page.addInitScript(() => {
    localStorage.setItem('hasSeenOnboarding', '1');
    localStorage.setItem('app_locale', 'el');
  });
  await page.goto('/register');
  await page.getByTestId('name').fill('Ελένη');
  await page.getByTestId('email').fill('eleni@velmora.example');
  await page.getByTestId('password').fill('secret1');
  await page.getByTestId('confirmation').fill('secret1');
  await page.getByTestId('consent').click();
  await page.getByTestId('register').click();
  await expect(page.getByTestId('registered')).toContainText('eleni@velmora.example');

  const elsewhere = await (await browser.newContext({ baseURL, userAgent: 'Android' })).newPage();
  const openedAddresses: string[] = [];
  const devTools = await elsewhere.context().newCDPSession(elsewhere);
  await devTools.send('Page.enable');
  devTools.on('Page.frameRequestedNavigation', ({ url }) => openedAddresses.push(url));
  await elsewhere.goto(link);
  await expect(elsewhere.getByText('Το email επιβεβαιώθηκε!')).toBeVisible();
  await elsewhere.getByTestId('open-app').click();
  await expect.poll(() => openedAddresses).toEqual([appLink]);
  await elsewhere.getByTestId('go-on').click();
  await elsewhere.waitForURL('**/login');

  await page.goto(link);
  await expect(page.getByTestId('go-on')).toContainText('Συνέχεια');
  expect(page.url()).not.toContain('token');
  await page.getByTestId('go-on').click();
  await page.waitForURL('**/home');
  await page.goto('/settings');
  await expect(page.getByText('Ελένη')).toBeVisible();

  await elsewhere.goto('/confirmed/partner#error=access_denied&error_code=otp_expired');
  await expect(elsewhere.getByText('Ο σύνδεσμος δεν ισχύει πια')).toBeVisible();
  await elsewhere.getByTestId('go-on').click();
  await expect(elsewhere.getByTestId('partner-login')).toBeVisible();
});
