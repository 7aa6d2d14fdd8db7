import type { Page } from '@playwright/test';

import type { RunningServer } from '../scripts/server/server';
import { computeBadges } from '../src/rules/badges';
import { playCheckInCelebrations } from './celebrations';
import { expect, test } from './fixtures';

const RILA = { latitude: 42.1334, longitude: 23.3402 };

test.use({ geolocation: RILA, permissions: ['geolocation'] });

/** Sets visits to all sites but Rila Monastery, and reloads the home page. */
async function visitAllButOne(page: Page, server: RunningServer, email: string): Promise<void> {
  await server.sql(`
    update public.users set xp = 1000000, total_visits = 218, visited_nto_ids = array(
      select site from generate_series(1, 219) as site where site <> 64
    ) where id = (select id from auth.users where email = '${email}')
  `);
  // Marks the badges as seen, so that the app does not celebrate them.
  const badges = computeBadges({
    visitedIds: new Set(),
    visitTimestamps: {},
    totalXP: 0,
    completedTasks: [],
  }).map(({ id }) => id);
  await page.addInitScript(
    (seen) => localStorage.setItem('legendary-badges-seen', seen),
    JSON.stringify(badges),
  );
  await page.reload();
  await expect(page.getByTestId('visited-count')).toContainText('218 / 219');
}

test('the victory screen opens after the last site', async ({ page, server, signedIn }) => {
  const { email } = await signedIn(page);
  await visitAllButOne(page, server, email);
  await page.getByTestId('nearby-64').click();
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('stamp-drop')).toBeVisible();
  await expect(page.getByTestId('victory')).toBeHidden();

  // The browser's back button would only close the stamp.
  await page.evaluate(() => history.back());
  await expect(page.getByTestId('victory')).toContainText('ПОЗДРАВЛЕНИЯ!');
  await expect(page.getByTestId('finishers')).toContainText(/сред първите [1-9]\d* души/);
  await page.getByTestId('victory-close').click();
  await expect(page.getByTestId('victory')).toBeHidden();
});

test('the victory screen opens only once', async ({ page, server, signedIn }) => {
  const { email } = await signedIn(page);
  await page.clock.install();
  await visitAllButOne(page, server, email);
  await page.getByTestId('nearby-64').click();
  await page.getByTestId('check-in').click();
  await playCheckInCelebrations(page, 6);

  await page.getByTestId('winner').click();
  await page.clock.runFor(15_000);
  await expect(page.getByTestId('victory')).toBeVisible();
  await page.getByTestId('victory-close').click();
  await page.clock.runFor(2000);
  await expect(page.getByTestId('victory')).toBeHidden();
  await page.goBack();
  await expect(page.getByTestId('visited-count')).toContainText('219 / 219');
  await page.clock.runFor(3000);
  await expect(page.getByTestId('victory')).toBeHidden();
});
