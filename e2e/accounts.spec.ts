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
    await press('open-profile');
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
