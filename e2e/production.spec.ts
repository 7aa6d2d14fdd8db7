import { expect, test } from './fixtures';

test('a production build redirects from the developer page to home', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/dev-test');
  await expect(page.getByTestId('home')).toBeVisible();
  await expect(page).toHaveURL(/\/home$/);
});

test('a page shows the logo before its scripts have loaded', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page.locator('#root img')).toBeVisible();
});

test('a link to the app has a title, a text and a picture for messengers', async ({ request }) => {
  const html = await (await request.get('/nto/64')).text();
  const getProperty = (name: string) => new RegExp(`property="${name}" content="(.*?)"`).exec(html)?.[1];
  expect(getProperty('og:title')).toBe('Velmora');
  expect(getProperty('og:description')).toContain('219');
  const picture = await request.get(getProperty('og:image')!);
  expect(picture.headers()['content-type']).toBe('image/png');
});

test('the old address of the gallery leads back to the home tab', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
  await page.goto('/artifacts');
  await expect(page.getByTestId('gallery')).toBeVisible();
  await page.getByTestId('back').click();
  await expect(page.getByTestId('home')).toBeVisible();
});

for (const { answer, missing } of [
  { answer: 'status 404', missing: { status: 404, body: 'Not found' } },
  { answer: 'index.html', missing: { contentType: 'text/html', body: '<!doctype html>' } },
]) {
  test(`an open tab reloads after a release when the host answers missing scripts with ${answer}`, async ({
    page,
    baseURL,
  }) => {
    const indexHtml = await (await fetch(baseURL!)).text();
    const mainScript = /index-\w+\.js/.exec(indexHtml)![0];
    const isAppRequest = (url: URL) =>
      url.href.startsWith(baseURL!) && !/\/(rest|auth|media)\//.test(url.pathname);
    let isReleased = false;
    let pageLoads = 0;
    // The new release is the same app with another name for its main script.
    await page.route(isAppRequest, (route) => {
      const request = route.request();
      const url = request.url();
      if (request.isNavigationRequest()) pageLoads += 1;
      if (!url.includes('/_expo/')) {
        if (!isReleased || /\.\w+$/.test(url)) return route.continue();
        return route.fulfill({ contentType: 'text/html', body: indexHtml.replace(mainScript, 'index-0.js') });
      }
      if (isReleased && pageLoads === 1) return route.fulfill(missing);
      return route.continue({ url: url.replace('index-0.js', mainScript) });
    });
    await page.addInitScript(() => localStorage.setItem('hasSeenOnboarding', '1'));
    await page.goto('/map');
    await page.getByTestId('site-1').waitFor();
    await page.waitForLoadState('networkidle');
    isReleased = true;
    await page.getByTestId('site-1').click();
    await expect(page.getByText('Описание', { exact: true })).toBeVisible();
    expect(pageLoads).toBe(2);
  });
}
