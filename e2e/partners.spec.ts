import path from 'node:path';

import { expect, test } from './fixtures';

const photo = path.resolve(__dirname, '../assets/images/home-banner.webp');
const SITE = 81;

test('a partner registers a guest house, and a player finds and rates it', async ({
  page: partner,
  browser,
  baseURL,
  server,
  signedIn,
}) => {
  const press = (id: string) => partner.getByTestId(id).click();
  const write = (id: string, text: string) => partner.getByTestId(id).fill(text);
  const name = 'Къща за гости „Спящата череша"';

  await test.step('the partner registers', async () => {
    await partner.goto('/login');
    await partner.getByText('Бизнес партньор?').click();
    await partner.getByText('Регистрирайте се').click();
    const form = partner.getByTestId('partner-account');
    await form.getByTestId('email').fill('cherry@velmora.example');
    await form.getByTestId('password').fill('secret1');
    await press('partner-continue');
    await write('name', name);
    await press('category-hotel');
    await press('type-guest_house');
    await write('address', 'ул. „Плод" 3');
    await write('site-search', 'оборище');
    await press(`site-${SITE}`);
    await expect(partner.getByTestId('city')).toHaveValue('Панагюрище');
    await press('create-business');
    await expect(partner.getByTestId('status')).toContainText('Чака одобрение');
  });

  await test.step('the partner adds a photo', async () => {
    await press('edit-profile');
    const choosing = partner.waitForEvent('filechooser');
    await press('add-photo');
    await (await choosing).setFiles(photo);
    await expect(partner.getByTestId('print')).toHaveCount(1);
    await press('save-profile');
    await partner.getByText('OK', { exact: true }).click();
  });

  const [house] = await server.sql<{ id: string }>(
    'update businesses set is_verified = true where name = $1 returning id',
    [name],
  );
  const player = await (await browser.newContext({ baseURL })).newPage();
  const venue = player.getByTestId(`venue-${house!.id}`);

  await test.step('a player finds and rates it', async () => {
    await signedIn(player);
    await player.goto(`/nto/${SITE}`);
    await player.getByTestId('tab-nearby').click();
    await player.getByTestId('where-to-stay').click();
    await expect(venue).toContainText('-10% отстъпка');
    await venue.getByTestId('visit-venue').click();
    await player.getByTestId('star-4').click();
    await player.getByTestId('confirm-rating').click();
    await expect(player.getByTestId('slot-machine')).toBeVisible();
    await expect(venue.getByTestId('venue-visited')).toBeAttached();
  });

  await test.step('the partner finds the listing again from the settings and sees the rating', async () => {
    await partner.goto('/settings');
    await partner.getByText('Бизнес партньор?').click();
    await expect(partner.getByTestId('status')).toContainText('Одобрен');
    await press('open-listing');
    await expect(partner.getByTestId(`venue-${house!.id}`)).toContainText('Панагюрище, ул. „Плод" 3');
    await partner.goto('/ratings');
    await expect(partner.getByTestId('average')).toHaveText('4.0');
    await expect(partner.getByTestId('bar-4')).toHaveText(/1$/);
  });
});
