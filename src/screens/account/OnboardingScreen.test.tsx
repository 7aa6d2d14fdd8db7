import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';

import { resetOnboarding } from '@/components/account/onboardingState';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';

import { LoginScreen } from './LoginScreen';
import { OnboardingScreen } from './OnboardingScreen';

test('the introduction can be left when the phone has no storage left', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.mocked(AsyncStorage.multiSet).mockRejectedValue(new Error('full'));
  renderAppAt('/onboarding', { onboarding: OnboardingScreen, '(auth)/login': LoginScreen });
  fireEvent.press(screen.getByText('Пропусни'));
  await waitFor(() => expect(getCurrentPath()).toBe('/login'));
  fireEvent.press(screen.getByTestId('skip'));
  await waitFor(() => expect(getCurrentPath()).toBe('/home'));
});

test('the page that led to the sign-in and the introduction comes back after them', async () => {
  await resetOnboarding();
  renderAppAt('/home', { onboarding: OnboardingScreen, '(auth)/login': LoginScreen });
  act(() => router.push('/nto/64'));
  act(() => router.push('/(auth)/login'));
  fireEvent.press(screen.getByTestId('skip'));
  await waitFor(() => expect(getCurrentPath()).toBe('/onboarding'));
  const skip = screen.getByText('Пропусни');
  // A double tap goes back only once.
  fireEvent.press(skip);
  fireEvent.press(skip);
  await act(async () => undefined);
  expect(getCurrentPath()).toBe('/nto/64');
});
