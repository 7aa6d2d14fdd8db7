import * as businesses from '@/services/server/businesses';
import { getSignedInPartnerId } from '@/services/server/partnerAccount';

import { resetPlayerData } from './player/playerData';
import { useBusinessStore, type Business, type BusinessPhoto } from './useBusinessStore';

jest.mock('@/services/server/businesses');
jest.mock('@/services/server/partnerAccount');

const service = jest.mocked(businesses);
const store = () => useBusinessStore.getState();
const listingOf = (owner: string) => ({ id: `house-${owner}`, owner_id: owner, name: 'Къща' }) as Business;
const photo = (id: string, sort_order = 0) => ({ id, sort_order, photo_url: `${id}.jpg` }) as BusinessPhoto;
const noNetwork = () => Promise.reject(new Error('Failed to fetch'));

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  store().reset();
  service.loadBusiness.mockImplementation(async (owner) => listingOf(owner));
  service.loadBusinessPhotos.mockResolvedValue([photo('a')]);
  service.loadBusinessAverage.mockResolvedValue({ avgRating: 4.5, ratingCount: 2 });
  service.deleteBusinessPictureFile.mockResolvedValue();
});

test('does not report a missing listing, or show that of another partner, when there is no network', async () => {
  await store().initialize('anna');
  expect(store()).toMatchObject({ business: { owner_id: 'anna' }, avgRating: 4.5, isLoading: false });
  service.loadBusiness.mockImplementation(noNetwork);
  await store().initialize('anna');
  expect(store()).toMatchObject({ business: { owner_id: 'anna' }, hasFailed: true, isLoading: false });
  await store().initialize('boris');
  expect(store()).toMatchObject({ business: null, photos: [], hasFailed: true, isLoading: false });
  service.loadBusiness.mockResolvedValue(null);
  await store().initialize('boris');
  expect(store()).toMatchObject({ business: null, hasFailed: false });
});

test('ignores an answer for a partner who has signed out', async () => {
  let answer = (_: Business) => {};
  service.loadBusiness.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const first = store().initialize('anna');
  await store().initialize('boris');
  answer(listingOf('anna'));
  await first;
  expect(store()).toMatchObject({ business: { owner_id: 'boris' }, isLoading: false });
});

test('keeps the listing when the last player is reset late, and removes it when the partner signs out', async () => {
  await store().initialize('anna');
  resetPlayerData('anna');
  expect(store().business).toMatchObject({ owner_id: 'anna' });
  resetPlayerData();
  expect(store().business).toBeNull();
});

test('cannot register a business without a partner or an answer', async () => {
  const about = { name: 'Къща', type: 'hotel', city: 'Рила', address: 'ул. 1', discount_percent: 0 };
  expect(await store().register(about)).toBe(false);
  jest.mocked(getSignedInPartnerId).mockResolvedValue('anna');
  service.createBusiness.mockImplementationOnce(noNetwork).mockResolvedValueOnce(listingOf('anna'));
  expect(await store().register(about)).toBe(false);
  expect(await store().register({ ...about, description: '' })).toBe(true);
  expect(service.createBusiness).toHaveBeenLastCalledWith('anna', {
    ...about,
    description: null,
    nto_id: null,
    discount_percent: 10,
  });
  expect(store().business).toEqual(listingOf('anna'));
});

test('accepts six photos, and changes nothing when an upload fails', async () => {
  expect(await store().uploadPhoto('file:a')).toBeNull();
  await store().initialize('anna');
  service.uploadBusinessPicture.mockImplementationOnce(noNetwork).mockResolvedValue('b.jpg');
  service.addBusinessPhoto.mockImplementation(async ({ sort_order }) => photo('b', sort_order));
  expect(await store().uploadPhoto('file:b')).toBeNull();
  expect(store().photos).toHaveLength(1);
  expect(await store().uploadPhoto('file:b')).toBe('b.jpg');
  expect(store().photos.map(({ sort_order }) => sort_order)).toEqual([0, 1]);

  service.removeBusinessPhoto.mockImplementationOnce(noNetwork).mockResolvedValue();
  expect([await store().deletePhoto('a'), store().photos.length]).toEqual([false, 2]);
  expect([await store().deletePhoto('a'), store().photos.length]).toEqual([true, 1]);

  useBusinessStore.setState({ photos: ['1', '2', '3', '4', '5', '6'].map((id) => photo(id)) });
  service.uploadBusinessPicture.mockClear();
  expect(await store().uploadPhoto('file:c')).toBeNull();
  expect(service.uploadBusinessPicture).not.toHaveBeenCalled();
});
