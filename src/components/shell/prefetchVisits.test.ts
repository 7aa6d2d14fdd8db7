import { getCardImage } from '@/components/cards/cardImages';
import { prefetchPicture } from '@/components/ui/Picture';
import { BADGE_TYPE_IMAGES } from '@/data/badges/images';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import { LEVEL_IMAGES } from '@/data/levelImages';
import { NTO_MAIN_IMAGES, NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';

import { getPicturesOfVisit, prefetchVisits } from './prefetchVisits';

jest.mock('@/components/ui/Picture', () => ({ prefetchPicture: jest.fn() }));

const fetch = jest.mocked(prefetchPicture);
const stampUrl = (id: number) => cdnImage(NTO_STAMP_MAP[id]!.image).uri;
const fetchedUrls = () => fetch.mock.calls.map(([uri]) => uri);

beforeEach(() => {
  jest.useFakeTimers();
  fetch.mockReset();
});
afterEach(() => jest.useRealTimers());

test('loads the pictures of visits one by one and each visit once, and retries a failed one at the next call', async () => {
  let finishFetch: (value?: unknown) => void = () => undefined;
  fetch.mockImplementation(() => new Promise((resolve) => (finishFetch = resolve)));
  prefetchVisits([1, 3]);
  await jest.advanceTimersByTimeAsync(5_000);
  prefetchVisits([3, 4]);
  expect(fetchedUrls()).toEqual([stampUrl(1)]);

  finishFetch();
  const [first, third, fourth] = [1, 3, 4].map(getPicturesOfVisit) as [string[], string[], string[]];
  fetch.mockImplementation((uri) =>
    uri === third[0] ? Promise.reject(new Error('offline')) : Promise.resolve(),
  );
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([...first, stampUrl(3)]);

  fetch.mockReset().mockResolvedValue(undefined);
  prefetchVisits([1, 3, 4]);
  await jest.advanceTimersByTimeAsync(5_000);
  const badge = cdnImage(BADGE_TYPE_IMAGES.visit.common, 320).uri;
  const missing = [...new Set([...third, ...fourth])].filter((uri) => !first.includes(uri));
  expect(fetchedUrls().slice(0, missing.length)).toEqual(missing);
  expect(fetchedUrls().slice(missing.length)).toContain(badge);
});

test('the pictures of a visit are those of the site, its stamp, a hero, cards and the next levels', () => {
  expect(getPicturesOfVisit(98)).toEqual([
    stampUrl(98),
    cdnImage(NTO_MAIN_IMAGES[98]!, 720).uri,
    cdnImage(HERO_PORTRAITS.botev!, 720).uri,
    getCardImage('rakovski', 720)!.uri,
    getCardImage('botev', 720)!.uri,
    cdnImage(LEVEL_IMAGES[2]!).uri,
    cdnImage(LEVEL_IMAGES[3]!).uri,
  ]);
});
