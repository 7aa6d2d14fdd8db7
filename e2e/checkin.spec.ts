import type { Page } from '@playwright/test';

import { playCheckInCelebrations } from './celebrations';
import { expect, getPointsOnPhone, test } from './fixtures';

const RILA = { latitude: 42.1334, longitude: 23.3402 };
const FIVE_KILOMETRES_NORTH = { ...RILA, latitude: RILA.latitude + 0.045 };

interface Account {
  xp: number;
  visited_nto_ids: number[];
}

// As on a computer: Playwright and its phones hide scrollbars.
test.use({
  isMobile: false,
  launchOptions: [
    ({ launchOptions }, use) => use({ ...launchOptions, ignoreDefaultArgs: ['--hide-scrollbars'] }),
    { scope: 'worker' },
  ],
});

/** The width in pixels that scrollbars take from the page. */
const getScrollbarWidth = (page: Page) =>
  page.evaluate(() => {
    const elements = [...document.querySelectorAll<HTMLElement>('*')];
    const scrolling = elements.filter((element) => getComputedStyle(element).overflowY === 'auto');
    return Math.max(...scrolling.map(({ offsetWidth, clientWidth }) => offsetWidth - clientWidth));
  });

test.beforeEach(async ({ context }) => {
  await context.grantPermissions(['geolocation']);
});

test('a check-in pays the points of its celebration, and they are there after a reload', async ({
  page,
  context,
  server,
  signedIn,
}) => {
  await context.setGeolocation(RILA);
  // Some travellers set the clock by hand, and not the time zone.
  await page.clock.install({ time: Date.now() + 2 * 60 * 60 * 1000 });
  let sessions = 0;
  page.on('request', (request) => {
    if (request.url().includes('/auth/v1/token')) sessions += 1;
  });
  const { email } = await signedIn(page);
  const account = async () => {
    const rows = await server.sql<Account>(
      'select xp, visited_nto_ids from public.users where id = (select id from auth.users where email = $1)',
      [email],
    );
    return rows[0]!;
  };

  await page.goto('/nto/64');
  const button = page.getByTestId('check-in');
  await expect(button).toContainText('Посетих');
  expect(await getScrollbarWidth(page)).toBe(0);
  await button.click();

  const shownPoints = await playCheckInCelebrations(page);

  await expect.poll(async () => (await account()).visited_nto_ids).toEqual([64]);
  await expect.poll(async () => (await account()).xp).toBe(await getPointsOnPhone(page));
  const { xp } = await account();
  expect(xp).toBe(shownPoints);
  expect(xp).toBeGreaterThan(400);
  expect(sessions).toBe(1);

  await page.reload();
  await expect(button).toContainText('Посетен');
  await expect(page.getByTestId('myth-link')).toBeVisible();
  expect(await getPointsOnPhone(page)).toBe(xp);
  expect((await account()).xp).toBe(xp);
});

test('a check-in from five kilometres away shows the distance and pays nothing', async ({
  page,
  context,
  signedIn,
}) => {
  await context.setGeolocation(FIVE_KILOMETRES_NORTH);
  await signedIn(page);
  await page.goto('/nto/64');
  await page.getByTestId('check-in').click();
  const alert = page.getByTestId('app-alert');
  await expect(alert).toContainText('Не си достатъчно близо');
  await expect(alert).toContainText(/Разстояние: 5\s0\d\d м/);
  await alert.getByText('Разбрах').click();
  await expect(page.getByTestId('check-in')).toContainText('Посетих');
  expect(await getPointsOnPhone(page)).toBe(0);
});

test('a check-in without a network reaches the account later', async ({
  page,
  context,
  server,
  signedIn,
}) => {
  await context.setGeolocation(RILA);
  const { email } = await signedIn(page);
  await page.goto('/nto/64');
  await expect(page.getByTestId('check-in')).toContainText('Посетих');
  // The page loads in the background what a check-in needs.
  await page.waitForTimeout(4000);
  await context.setOffline(true);
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('check-in')).toContainText('Посетен');
  await expect(page.getByTestId('stamp-drop')).toBeVisible();

  await context.setOffline(false);
  await page.reload();
  const visited = async () => {
    const [row] = await server.sql<Account>(
      'select xp, visited_nto_ids from public.users where id = (select id from auth.users where email = $1)',
      [email],
    );
    return row!.visited_nto_ids;
  };
  await expect.poll(visited).toEqual([64]);
});
