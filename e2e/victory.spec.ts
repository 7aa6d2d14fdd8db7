import { computeBadges } from '../src/rules/badges';
import { expect, test } from './fixtures';

const RILA = { latitude: 42.1334, longitude: 23.3402 };

test.use({ geolocation: RILA, permissions: ['geolocation'] });

test('the last of all places brings the traveller the finale', async ({ page, server, signedIn }) => {
  const { email } = await signedIn(page);
  await server.sql(`
    update public.users set xp = 1000000, total_visits = 218, visited_nto_ids = array(
      select site from generate_series(1, 219) as site where site <> 64
    ) where id = (select id from auth.users where email = '${email}')
  `);
  // The badges of 218 visits have been celebrated long ago.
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

  await page.getByTestId('nearby-64').click();
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('stamp-drop')).toBeVisible();
  await expect(page.getByTestId('victory')).toBeHidden();

  await page.goBack();
  await expect(page.getByTestId('victory')).toContainText('ПОЗДРАВЛЕНИЯ!');
  await expect(page.getByTestId('finishers')).toContainText(/сред първите [1-9]\d* души/);
  await page.getByTestId('victory-close').click();
  await expect(page.getByTestId('victory')).toBeHidden();
});
