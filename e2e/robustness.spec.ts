import { STORAGE_KEYS } from '../src/data/storageKeys';
import { SESSION_KEY } from '../src/services/sessionKey';

import { expect, test } from './fixtures';

const KEYS = [...STORAGE_KEYS, SESSION_KEY];

for (const invalidText of ['{"half": [1,', 'null', '{"constructor": 1e999}', 'constructor']) {
  test(`the app starts with invalid values in storage: ${invalidText}`, async ({ page }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await page.addInitScript(
      ([keys, text]) => {
        for (const key of keys) localStorage.setItem(key, text);
        localStorage.setItem('hasSeenOnboarding', '1');
        // One valid value among the invalid ones.
        localStorage.setItem('nto-visited-sites', '[64,65]');
      },
      [KEYS, invalidText] as const,
    );
    await page.goto('/home');
    await expect(page.getByTestId('visited-count')).toContainText('2 / 219');
    await page.goto('/map');
    await expect(page.getByTestId('site-1')).toBeVisible();
    expect(errors).toEqual([]);
  });
}

test('the app works without backend, media and network, and says that it is offline', async ({
  page,
  context,
}) => {
  await page.route(/\/(rest|auth|storage|functions)\/v1\/|\/media\//, (route) => route.abort());
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/home');
  await expect(page.getByTestId('level-card')).toBeVisible();
  await page.getByText('Обекти', { exact: true }).last().click();
  await expect(page.getByTestId('site-1')).toBeVisible();
  await context.setOffline(true);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.getByTestId('offline')).toHaveText(/Няма интернет връзка/);
  await expect(page.getByTestId('site-1')).toBeVisible();
});

test('the app starts in a browser without storage', async ({ page }) => {
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      configurable: true,
      get: () => {
        throw new DOMException('The operation is insecure.', 'SecurityError');
      },
    }),
  );
  await page.goto('/home');
  await expect(page.getByTestId('level-card')).toBeVisible();
});
