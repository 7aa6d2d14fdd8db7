import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';

const BABA_VIDA = { latitude: 43.993, longitude: 22.8863 };

test.use({ permissions: ['geolocation', 'camera'] });

const stands = (page: Page) => expect(page.getByTestId('model-loading')).toBeHidden();

const pictureOf = (model: Locator) =>
  model.locator('canvas').evaluate((canvas) => (canvas as HTMLCanvasElement).toDataURL());

test('a traveller wins a key at a fortress, finds it in the collection, turns it and sees it over the camera', async ({
  page,
  context,
  signedIn,
}) => {
  await context.setGeolocation(BABA_VIDA);
  await signedIn(page);
  // What the phone learns of the account until then is no news.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('player-arrived'))).toBeTruthy();
  await page.goto('/nto/29');
  await page.getByTestId('check-in').click();
  await expect(page.getByTestId('check-in')).toContainText('Посетен');

  await page.goto('/ar-view');
  const drawer = page.getByTestId('drawer-auto-awesome');
  await expect(drawer).toContainText('3/28');
  await expect(drawer).toContainText('NEW');
  await drawer.click();
  const key = page.getByTestId('thing-baba-vida-kluch');
  await expect(key).toContainText('NEW');
  await page.getByTestId('locked-glagolitsa').click();
  await expect(page.getByTestId('app-alert')).toContainText('Посети');
  await page.getByText('OK').click();

  await page.getByTestId('turn-baba-vida-kluch').click();
  await stands(page);
  const model = key.getByTestId('model');
  const { x, y, width } = (await model.boundingBox())!;
  await page.mouse.move(x + 20, y + 40);
  await page.mouse.down();
  const before = await pictureOf(model);
  await page.mouse.move(x + width - 20, y + 60, { steps: 4 });
  await expect.poll(() => pictureOf(model)).not.toBe(before);
  await page.mouse.up();

  await page.getByTestId('ar-baba-vida-kluch').click();
  await expect(page.getByTestId('ar-camera').locator('video')).toBeVisible();
  await stands(page);
  await expect(page.getByTestId('ar-name')).toContainText('Ключът на Баба Вида');
  await page.getByTestId('ar-close').click();
  await expect(key).toBeVisible();
});
