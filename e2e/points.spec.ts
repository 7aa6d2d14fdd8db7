import { getSiteById } from '../src/data/sites';

import { closeSlotMachine, declineQuiz } from './celebrations';
import { expect, signIn, test } from './fixtures';

test('a player sends points to another, and both see the transfer', async ({ browser, server, signedIn }) => {
  const [anna, boris] = await Promise.all([browser.newPage(), browser.newPage()]);
  await Promise.all([
    signedIn(anna, { name: 'Анна Синигерова' }),
    signedIn(boris, { name: 'Борис Щъркелов' }),
  ]);
  await server.sql(`update public.users set xp = 1000 where display_name = 'Анна Синигерова'`);

  await anna.goto('/transfer');
  await expect(anna.getByTestId('balance')).toHaveText('1 000');
  await anna.getByTestId('search-player').fill('щърк');
  await anna.getByTestId('player-0').click();
  await anna.getByTestId('amount-250').click();
  await anna.getByTestId('message').fill('За баницата');
  await anna.getByTestId('send').click();
  await anna.getByTestId('confirm').click();
  await anna.getByText('250 точки бяха изпратени на Борис Щъркелов.').waitFor();

  const players = [
    { page: anna, testId: 'transfer-sent', amount: '-250', balance: '750' },
    { page: boris, testId: 'transfer-received', amount: '+250', balance: '250' },
  ];
  await Promise.all(
    players.map(async ({ page, testId, amount, balance }) => {
      await page.goto('/transfer-history');
      await expect(page.getByTestId(testId)).toHaveCount(1);
      await expect(page.getByTestId(testId)).toContainText('За баницата');
      await expect(page.getByTestId(testId)).toContainText(amount);
      await page.goto('/transfer');
      await expect(page.getByTestId('balance')).toHaveText(balance);
    }),
  );
});

test('a booster that was bought on one phone is active on another', async ({
  browser,
  page,
  server,
  signedIn,
}) => {
  const account = await signedIn(page, { name: 'Яна Купувачева' });
  await server.sql(`update public.users set xp = 3500 where display_name = 'Яна Купувачева'`);
  await page.goto('/shop');
  await expect(page.getByTestId('points')).toHaveText(/3\s500/);
  await page.getByTestId('buy-booster').click();
  await expect(page.getByTestId('after-purchase')).toContainText('Нивото ти ще падне от 4 на 3');
  await page.getByTestId('confirm').click();
  await page.getByTestId('awesome').click();
  await expect(page.getByTestId('active-booster')).toContainText('Изтича след 24ч');

  const otherPhone = await browser.newPage();
  await signIn(otherPhone, account);
  await otherPhone.goto('/shop');
  await expect(otherPhone.getByTestId('points')).toHaveText(/1\s500/);
  await expect(otherPhone.getByTestId('active-booster')).toBeVisible();
});

test('a second phone completes a group of sites, and everything shows the same points', async ({
  browser,
  server,
  signedIn,
}) => {
  const group = [32, 33];
  const phones = await Promise.all(
    group.map((siteId) =>
      browser.newPage({ permissions: ['geolocation'], geolocation: getSiteById(siteId)! }),
    ),
  );
  const account = await signedIn(phones[0]!, { name: 'Рада Двукатова' });
  await signIn(phones[1]!, account);
  const getPoints = async () => {
    const [row] = await server.sql<{ xp: number }>(
      `select xp from public.users where display_name = 'Рада Двукатова'`,
    );
    return row!.xp;
  };

  let total = 0;
  for (const [index, phone] of phones.entries()) {
    await phone.clock.install();
    await phone.getByTestId(`nearby-${group[index]}`).click();
    await phone.getByTestId('check-in').click();
    await declineQuiz(phone);
    if (index === 1) await expect(phone.getByTestId('slot-machine')).toContainText('⭐ Белоградчик');
    total += await closeSlotMachine(phone);
    await expect.poll(getPoints).toBe(total);
  }

  for (const phone of phones) {
    await phone.goto('/home');
    await expect(phone.getByTestId('points')).toContainText(`${total}`);
    await phone.goto('/leaderboard');
    await expect(phone.getByTestId('own-rank').first()).toContainText(`${total}`);
    await phone.goto('/settings');
    await expect(phone.getByTestId('player-card')).toContainText(`${total}`);
  }
});

test('points won without a network show on each page, and later on another phone that comes to the front', async ({
  browser,
  server,
  signedIn,
}) => {
  const phone = await browser.newPage({ permissions: ['geolocation'], geolocation: getSiteById(32)! });
  const otherPhone = await browser.newPage();
  const account = await signedIn(phone, { name: 'Тодор Алтънов' });
  // Within the third level, so that no celebration of a new one covers the pages.
  await server.sql(`update public.users set xp = 1000 where display_name = 'Тодор Алтънов'`);
  await signIn(otherPhone, account);
  await expect(otherPhone.getByTestId('points')).toHaveText(/1\s000/);

  await phone.clock.install();
  await phone.reload();
  await phone.getByTestId('nearby-32').click();
  await expect(phone.getByTestId('check-in')).toContainText('Посетих');
  // The page loads in advance what a check-in shows.
  await phone.clock.runFor(5000);
  await phone.waitForLoadState('networkidle');
  await phone.context().setOffline(true);
  await phone.getByTestId('check-in').click();
  await declineQuiz(phone);
  const points = new RegExp(`1\\s${await closeSlotMachine(phone)}`);
  await phone.clock.runFor(3000);
  await phone.getByTestId('summary-done').click();
  await phone.clock.runFor(1000);
  await phone.goBack();
  await expect(phone.getByTestId('points')).toHaveText(points);
  await phone.getByRole('tab', { name: 'Настройки' }).click();
  await expect(phone.getByTestId('player-card')).toContainText(points);

  await phone.context().setOffline(false);
  await expect(async () => {
    await phone.clock.runFor(5000);
    await otherPhone.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(otherPhone.getByTestId('points')).toHaveText(points, { timeout: 1000 });
  }).toPass();
});
