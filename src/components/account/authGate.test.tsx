import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { Text } from 'react-native';

import { gateAction } from '@/stores/useAuthGate';
import { useAuthStore } from '@/stores/useAuthStore';

import { AuthGateModal } from './AuthGateModal';
import { membersOnly } from './membersOnly';

jest.mock('expo-router', () => ({ router: { push: jest.fn() }, useSegments: () => ['(tabs)'] }));

const Heroes = membersOnly(() => <Text>heroes</Text>);

test('asks a guest to sign in, and runs a gated action only when a member presses again', () => {
  const openHero = jest.fn();
  render(
    <>
      <Heroes />
      <AuthGateModal />
    </>,
  );
  expect(screen.queryByText('heroes')).toBeNull();
  act(() => gateAction(openHero));
  fireEvent.press(screen.getByTestId('gate-login'));
  expect(router.push).toHaveBeenCalledWith('/(auth)/login');
  expect(screen.queryByTestId('auth-gate')).toBeNull();

  act(() => useAuthStore.setState({ isAuthenticated: true }));
  expect(screen.getByText('heroes')).toBeTruthy();
  expect(screen.queryByTestId('guest-prompt')).toBeNull();
  expect(openHero).not.toHaveBeenCalled();
  act(() => gateAction(openHero));
  expect(openHero).toHaveBeenCalledTimes(1);

  act(() => useAuthStore.setState({ isAuthenticated: false }));
  expect(screen.getByTestId('guest-prompt')).toBeTruthy();
});
