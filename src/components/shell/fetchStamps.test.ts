import { fetchPicture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';

import { fetchStamps } from './fetchStamps';

jest.mock('@/components/ui/Picture', () => ({ fetchPicture: jest.fn() }));

const fetch = jest.mocked(fetchPicture);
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
  fetchStamps([1, 2]);
  await jest.advanceTimersByTimeAsync(5_000);
  fetchStamps([2, 3]);
  expect(fetchedUrls()).toEqual([stampUrl(1)]);

  fetch.mockRejectedValueOnce(new Error('offline'));
  finishFetch();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([stampUrl(1), stampUrl(2)]);

  fetch.mockReset().mockResolvedValue(undefined);
  fetchStamps([1, 2, 3]);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(fetchedUrls()).toEqual([stampUrl(2), stampUrl(3)]);
});
