import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

const RILA = { latitude: 42.1334, longitude: 23.3402 };
/** The other sites of the route "monasteries". */
const ALL_BUT_RILA = '{193,71,213,212,45,10,54,5}';

test.use({ geolocation: RILA, permissions: ['geolocation'] });

/** Waits for the end of a celebration with this text and closes it. */
async function closeCelebration(page: Page, testId: 'badge-drop' | 'mission-complete-reveal', text: string) {
  const celebration = page.getByTestId(testId);
  await expect(celebration).toContainText(text);
  await page.clock.runFor(6000);
  await celebration.click({ position: { x: 20, y: 20 } });
  await expect(celebration).toBeHidden();
}

test('the last site of a route brings the gold medal and completes the mission once', async ({
  page,
  server,
  signedIn,
}) => {
  const { email } = await signedIn(page);
  // After the first sync, because medals of the account would not be celebrated.
  await page.waitForFunction(() => localStorage.getItem('player-arrived'));
  const [account] = await server.sql<{ id: string }>(
    `update public.users set xp = 36000, visited_nto_ids = '${ALL_BUT_RILA}', total_visits = 8
     where id = (select id from auth.users where email = $1) returning id`,
    [email],
  );
  await page.clock.install();

  await page.goto('/missions');
  const card = page.getByTestId('route-monasteries');
  await expect(card).toContainText('8/9');
  await expect(card.getByText('NEW')).toHaveCount(2);
  await card.click();
  await closeCelebration(page, 'badge-drop', 'Сребърен медал');
  await expect(page.getByTestId('medals')).toContainText('Още 1 обект до златен медал');
  await expect(page.getByTestId('route-badge')).toContainText('Събери златен медал');

  await page.getByTestId('stage-1').click();
  await page.getByTestId('to-site-64').click();
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('stamp-drop')).toBeVisible();

  await page.goto('/missions');
  await expect(card).toContainText('9/9');
  await expect(card.getByText('NEW')).toHaveCount(1);
  await card.click();
  await closeCelebration(page, 'badge-drop', 'Златен медал');
  await closeCelebration(page, 'mission-complete-reveal', 'Светите места на България');
  await expect(page.getByTestId('medals')).toBeHidden();
  await expect(page.getByTestId('route-badge')).toContainText('Маршрутът е завършен!');

  await page.reload();
  await expect(page.getByTestId('stamp-64')).toBeVisible();
  await page.clock.runFor(3000);
  await expect(page.getByTestId('badge-drop')).toBeHidden();
  await expect
    .poll(() =>
      server.sql(`select id from private.credits where user_id = $1 and id like 'medal:%'`, [account!.id]),
    )
    .toHaveLength(3);

  await page.goto('/home');
  await closeCelebration(page, 'badge-drop', 'Златен медал');
});
