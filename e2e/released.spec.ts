import { expect, test } from './fixtures';

test('a released app has no page for developers: its address leads home', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/dev-test');
  await expect(page.getByTestId('home')).toBeVisible();
  await expect(page).toHaveURL(/\/home$/);
});

test('the old addresses of the gallery leave the tabs as they were', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/artifacts');
  await expect(page.getByTestId('gallery')).toBeVisible();
  await page.getByTestId('back').click();
  await expect(page.getByTestId('home')).toBeVisible();
});
