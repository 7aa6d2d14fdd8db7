import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import type React from 'react';

import { useAuthStore } from '@/stores/useAuthStore';

import { SplashScreen } from './SplashScreen';

let mockIsFocused = true;
jest.mock('expo-router', () => ({
  router: { replace: jest.fn() },
  useFocusEffect: (effect: () => () => void) =>
    jest.requireActual<typeof React>('react').useEffect(mockIsFocused ? effect : () => {}, [mockIsFocused]),
}));
jest.mock('@/services/server/backend', () => ({ getBackendClient: () => new Promise(() => {}) }));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(router.replace).mockClear();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test.each([
  ['a newcomer', null, false, '/onboarding'],
  ['a guest who has been here', '1', false, '/(auth)/login'],
  ['a player', '1', true, '/(tabs)/home'],
])('opens the right screen for %s after 3.9 seconds', async (_, seen, isAuthenticated, route) => {
  if (seen) await AsyncStorage.setItem('hasSeenOnboarding', seen);
  useAuthStore.setState({ isAuthenticated });
  render(<SplashScreen />);
  await advance(720);
  expect(screen.getByText('20%')).toBeTruthy();
  await advance(3100);
  expect(screen.getByText('100%')).toBeTruthy();
  expect(router.replace).not.toHaveBeenCalled();
  await advance(100);
  expect(jest.mocked(router.replace).mock.calls).toEqual([[route]]);
});

test('opens the introduction when storage fails, and nothing after it was unmounted', async () => {
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('no disk'));
  const first = render(<SplashScreen />);
  await advance(4000);
  expect(jest.mocked(router.replace).mock.calls).toEqual([['/onboarding']]);
  first.unmount();

  render(<SplashScreen />).unmount();
  await advance(4000);
  expect(router.replace).toHaveBeenCalledTimes(1);
});

test('leaves a page alone that a link has opened meanwhile, and leads on after it', async () => {
  const { rerender } = render(<SplashScreen />);
  await advance(1000);
  mockIsFocused = false;
  rerender(<SplashScreen />);
  await advance(10_000);
  expect(router.replace).not.toHaveBeenCalled();
  mockIsFocused = true;
  rerender(<SplashScreen />);
  await advance(4000);
  expect(jest.mocked(router.replace).mock.calls).toEqual([['/onboarding']]);
});
