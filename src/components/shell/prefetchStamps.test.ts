import { prefetchPicture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';

import { prefetchStamps } from './prefetchStamps';

jest.mock('@/components/ui/Picture', () => ({ prefetchPicture: jest.fn() }));

const fetch = jest.mocked(prefetchPicture);
const stampUrl = (id: number) => cdnImage(NTO_STAMP_MAP[id]!.image).uri;
const fetchedUrls = () => fetch.mock.calls.map(([uri]) => uri);

beforeEach(() => {
  jest.useFakeTimers();
  fetch.mockReset();
});
afterEach(() => jest.useRealTimers());

test('loads stamps one by one and each once, and retries a failed one at the next call', async () => {
  let finishFetch: (value?: unknown) => void = () => undefined;
  fetch.mockImplementation(() => new Promise((resolve) => (finishFetch = resolve)));
  prefetchStamps([1, 2]);
  await jest.advanceTimersByTimeAsync(5_000);
  prefetchStamps([2, 3]);
  expect(fetchedUrls()).toEqual([stampUrl(1)]);

  fetch.mockRejectedValueOnce(new Error('offline'));
  finishFetch();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([stampUrl(1), stampUrl(2)]);

  fetch.mockReset().mockResolvedValue(undefined);
  prefetchStamps([1, 2, 3]);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([stampUrl(2), stampUrl(3)]);
});
