import { act, renderHook } from '@testing-library/react-native';

import { SITE_RESTAURANTS } from '@/data/venues';
import type { Venue } from '@/data/venues/types';

import { useSiteVenues } from './useSiteVenues';

const mockLoad = jest.fn<Promise<readonly Venue[]>, []>();
const mockDirectory = jest.fn<Promise<readonly Venue[]>, []>();
jest.mock('@/services/server/partnerVenues', () => ({
  loadSiteVenues: () => mockLoad(),
  loadDirectoryVenues: () => mockDirectory(),
}));

const [inn, hotel] = SITE_RESTAURANTS[64]!;
const partner: Venue = { ...inn!, id: 'partner', tags: ['Препоръчан'] };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  mockDirectory.mockResolvedValue([inn!, hotel!]);
});

const loadAfter = (ms: number) =>
  new Promise<readonly Venue[]>((resolve) => setTimeout(() => resolve([partner, inn!, hotel!]), ms));

async function getIdsAfter(...pauses: number[]) {
  const { result } = renderHook(() => useSiteVenues(64));
  const seen: (string[] | undefined)[] = [];
  for (const pause of pauses) {
    await act(() => jest.advanceTimersByTimeAsync(pause));
    seen.push(result.current.value?.map(({ id }) => id));
  }
  return { seen, state: result.current };
}

test('shows partners first, or last when they load after the list has appeared', async () => {
  mockLoad.mockImplementation(() => loadAfter(500));
  expect((await getIdsAfter(600, 3000)).seen).toEqual(Array(2).fill(['partner', inn!.id, hotel!.id]));

  mockLoad.mockImplementation(() => loadAfter(4500));
  expect((await getIdsAfter(600, 1000, 3000)).seen).toEqual([
    undefined,
    [inn!.id, hotel!.id],
    [inn!.id, hotel!.id, 'partner'],
  ]);
});

test('without a built-in directory, the list stays in the loading state until the partners are known', async () => {
  mockDirectory.mockResolvedValue([]);
  mockLoad.mockImplementation(() => loadAfter(4500).then(([first]) => [first!]));
  expect((await getIdsAfter(3000, 2000)).seen).toEqual([undefined, ['partner']]);

  mockLoad.mockRejectedValue(new Error('no network'));
  expect((await getIdsAfter(3000)).state).toMatchObject({ value: undefined, hasFailed: true });
});
