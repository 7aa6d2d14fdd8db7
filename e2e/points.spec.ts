import { expect, test } from './fixtures';

test('points go from one friend to the other, and both keep the letter', async ({
  browser,
  server,
  signedIn,
}) => {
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

  const sides = [
    { page: anna, letter: 'transfer-sent', sum: '-250', left: '750' },
    { page: boris, letter: 'transfer-received', sum: '+250', left: '250' },
  ];
  await Promise.all(
    sides.map(async ({ page, letter, sum, left }) => {
      await page.goto('/transfer-history');
      await expect(page.getByTestId(letter)).toHaveCount(1);
      await expect(page.getByTestId(letter)).toContainText('За баницата');
      await expect(page.getByTestId(letter)).toContainText(sum);
      await page.goto('/transfer');
      await expect(page.getByTestId('balance')).toHaveText(left);
    }),
  );
});

test('what one phone has bought is there on the next', async ({ browser, page, server, signedIn }) => {
  const { email, password } = await signedIn(page, { name: 'Яна Купувачева' });
  await server.sql(`update public.users set xp = 3500 where display_name = 'Яна Купувачева'`);
  await page.goto('/shop');
  await expect(page.getByTestId('points')).toHaveText(/3\s500/);
  await page.getByTestId('buy-booster').click();
  await expect(page.getByTestId('after-purchase')).toContainText('Нивото ти ще падне от 4 на 3');
  await page.getByTestId('confirm').click();
  await page.getByTestId('awesome').click();
  await expect(page.getByTestId('active-booster')).toContainText('Изтича след 24ч');

  const next = await browser.newPage();
  await next.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await next.goto('/login');
  await next.getByTestId('email').fill(email);
  await next.getByTestId('password').fill(password);
  await next.getByTestId('login').click();
  await next.waitForURL('**/home');
  await next.goto('/shop');
  await expect(next.getByTestId('points')).toHaveText(/1\s500/);
  await expect(next.getByTestId('active-booster')).toBeVisible();
});
