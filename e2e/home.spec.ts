import { expect, test } from './fixtures';

const RILA = { latitude: 42.1335, longitude: 23.3404 };

test.use({ geolocation: RILA, permissions: ['geolocation'] });

for (const [locale, skip, asGuest, nearYou] of [
  ['bg', 'Пропусни', 'Продължи без акаунт', 'Близо до теб'],
  ['en', 'Skip', 'Continue without account', 'Near You'],
] as const) {
  test(`a new guest finds the nearest site within half a minute (${locale})`, async ({ page }) => {
    await page.addInitScript((code) => localStorage.setItem('app_locale', code), locale);
    const openedAt = Date.now();
    await page.goto('/');
    await page.getByText(skip).click();
    await page.getByText(asGuest).click();
    await expect(page.getByText(nearYou)).toBeVisible();
    await page.getByTestId('nearby-64').click();
    await expect(page).toHaveURL(/\/nto\/64$/);
    expect(Date.now() - openedAt).toBeLessThan(30_000);
  });
}

test('the home page shows visits, level, points and missions, and finds a site', async ({
  page,
  server,
  signedIn,
}) => {
  const { email } = await signedIn(page);
  await server.sql(`
    update public.users set xp = 4280, total_visits = 3, visited_nto_ids = '{64,65,97}'
    where id = (select id from auth.users where email = '${email}')
  `);
  await page.reload();
  await expect(page.getByTestId('visited-count')).toContainText('3 / 219');
  await expect(page.getByTestId('level-card')).toContainText('Историк');
  // Two of the visits complete a group, which pays 500 points.
  await expect(page.getByTestId('points')).toHaveText('4 780 т.');
  await expect(page.getByTestId('mission-levski-path')).toContainText('1/11');

  await page.getByTestId('home-search').fill('мелник');
  await page.getByTestId('result-nto-9').click();
  await expect(page).toHaveURL(/\/nto\/9$/);
});

for (const start of ['/home', '/map']) {
  test(`the site list keeps its scroll position, and scrolls to the last site (from ${start})`, async ({
    page,
  }) => {
    await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
    await page.goto(start);
    if (start !== '/map') await page.getByRole('tab', { name: 'Обекти' }).click();
    const scrollDown = async (times: number) => {
      await page.mouse.move(190, 500);
      for (let time = 0; time < times; time++) {
        await page.mouse.wheel(0, 700);
        await page.waitForTimeout(60);
      }
    };
    await expect(page.getByTestId('site-12')).toBeVisible();
    await scrollDown(4);
    await page.getByTestId('site-45').click();
    await expect(page.getByTestId('tab-overview')).toBeVisible();
    await page.goBack();
    await expect(page.getByTestId('site-45')).toBeInViewport();
    await expect(async () => {
      await scrollDown(5);
      await expect(page.getByTestId('site-219')).toBeVisible({ timeout: 100 });
    }).toPass({ timeout: 20_000 });
  });
}

test("the browser's back button first closes what covers the page", async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/home');
  await page.getByRole('tab', { name: 'Обекти' }).click();
  await page.getByTestId('site-1').click();
  // The second click hits the backdrop of the dialog, which stays open.
  await page.getByTestId('check-in').dblclick();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('auth-gate')).toBeHidden();
  await expect(page).toHaveURL(/\/nto\/1$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/map$/);

  await page.getByTestId('filter-sort').click();
  await expect(page.getByRole('radiogroup')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('radiogroup')).toBeHidden();
  await expect(page).toHaveURL(/\/map$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/home$/);
});

test("the browser's back button leads through the tabs in the order of the visits", async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/home');
  for (const name of ['Обекти', 'Класация', 'Обекти']) await page.getByRole('tab', { name }).click();
  await expect(page).toHaveURL(/\/map$/);
  for (const address of [/\/leaderboard$/, /\/map$/, /\/home$/]) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
});
