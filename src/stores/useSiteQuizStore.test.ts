import AsyncStorage from '@react-native-async-storage/async-storage';

import { waitUntilIdle } from '@/testing/waitUntilIdle';

import { resetPlayerData } from './player/playerData';
import { useNTOVisitStore } from './useNTOVisitStore';
import { useSiteQuizStore } from './useSiteQuizStore';

jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => Promise.reject(new Error('no network')),
}));

const quiz = () => useSiteQuizStore.getState();
const stored = () => AsyncStorage.getItem('site-quiz-attempts');
beforeEach(async () => {
  resetPlayerData();
  await waitUntilIdle();
});

test('asks each question once, and pays 50 XP for a correct answer', async () => {
  await quiz().markAttempted(64, true);
  await quiz().markAttempted(25, false);
  expect([64, 25, 1].map(quiz().hasAttempted)).toEqual([true, true, false]);
  expect(await stored()).toBe('{"attempted":[64,25],"correct":[64]}');
  expect(useNTOVisitStore.getState()).toMatchObject({ totalXP: 50, lastXPGain: { reason: 'Бонус' } });
});

test('does not ask a question that was paid on another phone', () => {
  useNTOVisitStore.setState({ paid: new Set(['site-quiz:64']) });
  expect([64, 1].map(quiz().hasAttempted)).toEqual([true, false]);
});

test('asks the next player again, and saves nothing of the last one for them', async () => {
  await quiz().markAttempted(64, true);
  resetPlayerData();
  await waitUntilIdle();
  expect(quiz().hasAttempted(64)).toBe(false);
  await quiz().markAttempted(1, false);
  expect(await stored()).toBe('{"attempted":[1],"correct":[]}');
});

test.each([
  ['{"attempted":[7]}', [7], []],
  ['{"attempted":[7', [], []],
])('reads saved attempts: %s', async (text, attempted, correct) => {
  await AsyncStorage.setItem('site-quiz-attempts', text);
  await quiz().load();
  expect([...quiz().attemptedSiteIds]).toEqual(attempted);
  expect([...quiz().correctSiteIds]).toEqual(correct);
  expect(quiz().loaded).toBe(true);
});
