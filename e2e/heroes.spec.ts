import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

const KARLOVO = { latitude: 42.6385, longitude: 24.8085 };

/** Rubs the card as a finger does, from edge to edge and a little lower each time. */
async function scratch(page: Page): Promise<void> {
  const coating = page.getByTestId('scratch');
  await expect(coating).toBeVisible();
  // The card is measured once it has come to rest.
  await page.waitForTimeout(700);
  const { x, y, width, height } = (await coating.boundingBox())!;
  await page.mouse.move(x + 4, y + 8);
  await page.mouse.down();
  for (let row = 8; row < height; row += 12) {
    await page.mouse.move(x + (row % 24 < 12 ? width : 0), y + row, { steps: 12 });
  }
  await page.mouse.up();
}

test('a traveller meets Levski in Karlovo, reads his life and hears the song of his forest', async ({
  page,
  context,
  signedIn,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(KARLOVO);
  await signedIn(page);

  await page.goto('/hero/levski');
  await expect(page.getByTestId('hero-name')).toHaveText('Заключен герой');
  await page.getByTestId('how-to-unlock').getByRole('button').click();
  await page.waitForURL('**/nto/97');
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('check-in')).toContainText('Посетен');

  await page.goto('/hero/levski');
  await scratch(page);
  const reveal = page.getByTestId('hero-unlock-reveal');
  await expect(reveal).toContainText('Васил Левски');
  await expect(async () => {
    await reveal.click({ position: { x: 20, y: 20 }, timeout: 1000 });
    await expect(reveal).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(page.getByTestId('hero-name')).toHaveText('Васил Левски');
  await expect(page.getByTestId('story')).toContainText('Хората го наричали Апостола.');

  // Once and for all.
  await page.reload();
  await expect(page.getByTestId('hero-name')).toHaveText('Васил Левски');

  await page.getByTestId('all-works').click();
  await page.getByTestId('song-koga-zashumyat').click();
  await expect(page.getByTestId('poem-text')).toContainText('Кога зашумят шумите');
  await expect(page.getByTestId('position')).toHaveText(/0:0[1-9]/, { timeout: 30_000 });
  await page.getByTestId('poem-reader').getByTestId('back').click();
  await expect(page.getByTestId('poem-reader')).toBeHidden();
});
