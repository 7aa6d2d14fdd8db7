import AsyncStorage from '@react-native-async-storage/async-storage';

import { waitUntilIdle } from '@/testing/waitUntilIdle';

import { resetPlayerData } from './player/playerData';
import { useHeroStore } from './useHeroStore';
import { useNTOVisitStore } from './useNTOVisitStore';

jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => Promise.reject(new Error('no network')),
}));

const heroes = () => useHeroStore.getState();
const stored = (key: string) => AsyncStorage.getItem(key);
const points = () => useNTOVisitStore.getState().totalXP;

beforeEach(async () => {
  resetPlayerData();
  await waitUntilIdle();
});

test('keeps a hero revealed', async () => {
  await heroes().markReached('revealed', 'levski');
  expect(await stored('hero-scratched-levski')).toBe('true');
  await heroes().load();
  expect([...heroes().revealed]).toEqual(['levski']);
});

test('pays the bonus of a hero once, however often it is claimed', async () => {
  const claims = await Promise.all([1, 2, 3].map(() => heroes().claimBonus('levski')));
  expect(claims.filter(({ points }) => points)).toHaveLength(1);
  expect(await heroes().claimBonus('levski')).toEqual({ points: 0 });
  expect(points()).toBe(50);
  expect(await stored('hero-ach-bonus-levski')).toBe('true');
});

test('saves a bonus and its XP together, later if the phone cannot write', async () => {
  const write = jest.mocked(AsyncStorage.multiSet);
  const works = write.getMockImplementation()!;
  write.mockRejectedValue(new Error('disk full'));
  jest.spyOn(console, 'warn').mockImplementation();
  expect(await heroes().claimBonus('botev')).toEqual({ points: 50 });
  expect([await stored('hero-ach-bonus-botev'), points()]).toEqual([null, 50]);

  write.mockImplementation(works);
  expect(await heroes().claimBonus('botev')).toEqual({ points: 0 });
  await heroes().markReached('read', 'botev');
  expect(await stored('hero-ach-bonus-botev')).toBe('true');
  expect(points()).toBe(50);
});

test('starts without heroes for the next player of the phone', async () => {
  await heroes().markReached('revealed', 'levski');
  await heroes().markReached('asked', 'levski');
  resetPlayerData();
  await waitUntilIdle();
  expect([heroes().revealed.size, heroes().asked.size]).toEqual([0, 0]);
  await AsyncStorage.setItem('hero-scratched-krum', '"yes"');
  await heroes().load();
  expect(heroes().revealed.size).toBe(0);
});
