import { prefetchPicture } from '@/components/ui/Picture';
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
  const third = getPicturesOfVisit(3);
  fetch.mockImplementation((uri) =>
    uri === third[0] ? Promise.reject(new Error('offline')) : Promise.resolve(),
  );
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([...getPicturesOfVisit(1), stampUrl(3)]);

  fetch.mockReset().mockResolvedValue(undefined);
  prefetchVisits([1, 3, 4]);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([...third, ...getPicturesOfVisit(4)]);
});

test('the pictures of a visit are those of the site, its stamp, a hero and the next levels', () => {
  expect(getPicturesOfVisit(98)).toEqual([
    stampUrl(98),
    cdnImage(NTO_MAIN_IMAGES[98]!, 720).uri,
    cdnImage(HERO_PORTRAITS.botev!, 720).uri,
    cdnImage(LEVEL_IMAGES[2]!).uri,
    cdnImage(LEVEL_IMAGES[3]!).uri,
  ]);
});
