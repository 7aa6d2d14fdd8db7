import type { Page } from '@playwright/test';

import { playCheckInCelebrations, startQuiz } from './celebrations';
import { expect, getPointsOnPhone, test } from './fixtures';

interface Account {
  xp: number;
  visited_nto_ids: number[];
}

/** Opens the page of Rila Monastery and waits until the app has loaded what a check-in shows. */
async function openRila(page: Page): Promise<void> {
  const requests: string[] = [];
  page.on('requestfinished', (request) => requests.push(request.url()));
  await page.clock.install();
  await page.goto('/nto/64');
  await expect(page.getByTestId('check-in')).toContainText('Посетих');
  await page.clock.runFor(5000);
  // The app loads the celebrations first, then the questions of the quiz.
  await expect.poll(() => requests.join()).toMatch(/allCelebrations.*_expo/);
  await page.waitForLoadState('networkidle');
}

test.beforeEach(async ({ context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 42.1334, longitude: 23.3402 });
});

test('points from a check-in without a network reach the account later', async ({
  page,
  context,
  server,
  signedIn,
}) => {
  const { email } = await signedIn(page);
  await openRila(page);
  await context.setOffline(true);
  await page.getByTestId('check-in').click();
  await playCheckInCelebrations(page);
  const points = await getPointsOnPhone(page);
  expect(points).toBeGreaterThan(400);

  await context.setOffline(false);
  await expect
    .poll(async () => {
      await page.clock.runFor(10_000);
      const [row] = await server.sql<Account>(
        'select xp, visited_nto_ids from public.users where id = (select id from auth.users where email = $1)',
        [email],
      );
      return row;
    })
    .toEqual({ xp: points, visited_nto_ids: [64] });
  expect(await getPointsOnPhone(page)).toBe(points);
});

test('a check-in without a network shows the stamp of a site whose page was never opened', async ({
  page,
  context,
  signedIn,
}) => {
  const downloads = [/stamp-64\.webp/, /064-rilski-manastir.*\.js/].map((address) =>
    page.waitForResponse((response) => address.test(response.url())),
  );
  await signedIn(page);
  for (const download of downloads) await (await download).finished();
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await page.getByTestId('nearby-64').click();
  await expect(page.getByText('Описание', { exact: true })).toBeVisible();
  await page.getByTestId('check-in').click();
  const picture = page.getByTestId('stamp-drop').locator('img[src*="stamp-64"]');
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});

test('the quiz after a check-in works without a network', async ({ page, context, signedIn }) => {
  await signedIn(page);
  await openRila(page);
  await context.setOffline(true);
  await page.getByTestId('check-in').click();
  await startQuiz(page);
  await expect(page.getByTestId('answer-right')).toBeVisible();
});
