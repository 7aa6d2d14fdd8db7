import { fetchPicture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';

import { fetchStamps } from './fetchStamps';

jest.mock('@/components/ui/Picture', () => ({ fetchPicture: jest.fn() }));

const fetch = jest.mocked(fetchPicture);
const address = (id: number) => cdnImage(NTO_STAMP_MAP[id]!.image).uri;
const asked = () => fetch.mock.calls.map(([uri]) => uri);

beforeEach(() => {
  jest.useFakeTimers();
  fetch.mockReset();
});
afterEach(() => jest.useRealTimers());

test('stamps come one after the other and once, and after a broken line when they are asked for again', async () => {
  let arrive: (value?: unknown) => void = () => undefined;
  fetch.mockImplementation(() => new Promise((resolve) => (arrive = resolve)));
  fetchStamps([1, 2]);
  await jest.advanceTimersByTimeAsync(5_000);
  fetchStamps([2, 3]);
  expect(asked()).toEqual([address(1)]);

  fetch.mockRejectedValueOnce(new Error('offline'));
  arrive();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(asked()).toEqual([address(1), address(2)]);

  fetch.mockReset().mockResolvedValue(undefined);
  fetchStamps([1, 2, 3]);
  await jest.advanceTimersByTimeAsync(5_000);
  expect(asked()).toEqual([address(2), address(3)]);
});
