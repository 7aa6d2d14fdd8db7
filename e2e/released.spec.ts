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

for (const { host, gone } of [
  { host: 'says so', gone: { status: 404, body: 'Not found' } },
  { host: 'answers with a page', gone: { contentType: 'text/html', body: '<!doctype html>' } },
]) {
  test(`an open tab goes on with the next release when its own parts are gone and the host ${host}`, async ({
    page,
    baseURL,
  }) => {
    const first = await (await fetch(baseURL!)).text();
    const start = /index-\w+\.js/.exec(first)![0];
    const isOfApp = (url: URL) =>
      url.href.startsWith(baseURL!) && !/\/(rest|auth|media)\//.test(url.pathname);
    let isReleased = false;
    let starts = 0;
    // The next release is the same app, and starts with a script of another name.
    await page.route(isOfApp, (route) => {
      const request = route.request();
      const url = request.url();
      if (request.isNavigationRequest()) starts += 1;
      if (!url.includes('/_expo/')) {
        if (!isReleased || /\.\w+$/.test(url)) return route.continue();
        return route.fulfill({ contentType: 'text/html', body: first.replace(start, 'index-0.js') });
      }
      if (isReleased && starts === 1) return route.fulfill(gone);
      return route.continue({ url: url.replace('index-0.js', start) });
    });
    await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
    await page.goto('/map');
    await page.getByTestId('site-1').waitFor();
    await page.waitForLoadState('networkidle');
    isReleased = true;
    await page.getByTestId('site-1').click();
    await expect(page.getByText('Описание', { exact: true })).toBeVisible();
    expect(starts).toBe(2);
  });
}
