import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

const KARLOVO = { latitude: 42.6385, longitude: 24.8085 };

/** Scratches the card from side to side, a little lower each time, until it shows the hero. */
async function scratch(page: Page, name: string): Promise<void> {
  const coating = page.getByTestId('scratch');
  await expect(coating).toBeVisible();
  await expect(async () => {
    const { x, y, width, height } = (await coating.boundingBox())!;
    await page.mouse.move(x + width / 2, y + 8);
    await page.mouse.down();
    for (let down = 8; down < height; down += 12) {
      await page.mouse.move(x + (down % 24 < 12 ? width : 0), y + down, { steps: 12 });
    }
    await page.mouse.up();
    await expect(page.getByTestId('hero-unlock-reveal')).toContainText(name, { timeout: 1000 });
  }).toPass();
}

test('a player unlocks Levski by a check-in in Karlovo, reads his story and plays a song', async ({
  page,
  context,
  signedIn,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(KARLOVO);
  await signedIn(page);

  await page.goto('/poetry');
  await page.getByTestId('song-koga-zashumyat').click();
  await expect(page.getByText('Национален музей „Васил Левски" – Карлово')).toBeVisible();

  await page.goto('/hero/levski');
  await expect(page.getByTestId('hero-name')).toHaveText('Заключен герой');
  await page.getByTestId('how-to-unlock').getByRole('button').click();
  await page.waitForURL('**/nto/97');
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('check-in')).toContainText('Посетен');

  await page.goto('/hero/levski');
  await scratch(page, 'Васил Левски');
  const reveal = page.getByTestId('hero-unlock-reveal');
  await expect(async () => {
    await reveal.click({ position: { x: 20, y: 20 }, timeout: 1000 });
    await expect(reveal).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(page.getByTestId('hero-name')).toHaveText('Васил Левски');
  await expect(page.getByTestId('story')).toContainText('Хората го наричали Апостола.');

  // The hero stays revealed.
  await page.reload();
  await expect(page.getByTestId('hero-name')).toHaveText('Васил Левски');

  await page.getByTestId('all-works').click();
  await page.getByTestId('song-koga-zashumyat').click();
  await expect(page.getByTestId('poem-text')).toContainText('Кога зашумят шумите');
  await expect(page.getByTestId('position')).toHaveText(/0:0[1-9]/, { timeout: 30_000 });
  await page.getByTestId('poem-reader').getByTestId('back').click();
  await expect(page.getByTestId('poem-reader')).toBeHidden();
});
