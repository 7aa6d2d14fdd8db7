import AsyncStorage from '@react-native-async-storage/async-storage';

import { loadOwnVenueRatings, saveVenueRatings } from '@/services/server/venueRatings';
import { waitUntilIdle } from '@/testing/waitUntilIdle';

import { resetPlayerData } from './player/playerData';
import { useAuthStore, type UserProfile } from './useAuthStore';
import { useHotelVisitStore } from './useHotelVisitStore';
import { useNTOVisitStore } from './useNTOVisitStore';

jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => Promise.reject(new Error('no network')),
}));
jest.mock('@/services/server/venueRatings');

const venues = () => useHotelVisitStore.getState();
const ask = jest.mocked(loadOwnVenueRatings);
const send = jest.mocked(saveVenueRatings);
const signIn = (id: string) =>
  useAuthStore.setState({ isAuthenticated: true, user: { id, xp: 0 } as UserProfile });

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  useAuthStore.setState({ isAuthenticated: false, user: null });
  resetPlayerData();
  await waitUntilIdle();
  ask.mockReset().mockResolvedValue({});
  send.mockReset().mockResolvedValue();
});

test('pays a visit once and keeps the first rating, even when pressed twice', async () => {
  const both = await Promise.all([
    venues().markVisited('kutsata-lamya-1', 4),
    venues().markVisited('kutsata-lamya-1', 1),
  ]);
  expect(both.map(({ points }) => points)).toEqual([100, 0]);
  expect(venues().getRating('kutsata-lamya-1')).toBe(4);
  expect(useNTOVisitStore.getState().totalXP).toBe(100);
  expect(await AsyncStorage.getItem('place-visited-ids')).toBe('["kutsata-lamya-1"]');
  expect(await AsyncStorage.getItem('place-visit-ratings')).toBe('{"kutsata-lamya-1":4}');
  expect(send).not.toHaveBeenCalled();
});

test('sends ratings that were given without a network together with the next one', async () => {
  signIn('anna');
  await waitUntilIdle();
  send.mockClear();
  ask.mockRejectedValueOnce(new Error('no network'));
  await venues().markVisited('kutsata-lamya-1', 4);
  await waitUntilIdle();
  expect(send).not.toHaveBeenCalled();

  ask.mockResolvedValue({ 'hala-i-polovina-2': 3 });
  await venues().markVisited('tihata-hala-5', 5);
  await waitUntilIdle();
  expect(send).toHaveBeenLastCalledWith('anna', { 'kutsata-lamya-1': 4, 'tihata-hala-5': 5 });
});

test.each([
  ['["a","b"]', '{"a":5,"b":9}', ['a', 'b'], { a: 5 }],
  ['["a"', '{"a":3}', [], { a: 3 }],
])('reads saved visits and ratings: %s %s', async (visited, stars, ids, ratings) => {
  await AsyncStorage.multiSet([
    ['place-visited-ids', visited],
    ['place-visit-ratings', stars],
  ]);
  await venues().load();
  expect([...venues().visitedIds]).toEqual(ids);
  expect(venues().ratings).toEqual(ratings);
});
