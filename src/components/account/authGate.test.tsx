import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';

import { Button } from '@/components/ui/Button';
import { useAuthStore } from '@/stores/useAuthStore';

import { AuthGateModal } from './AuthGateModal';
import { GuestLoginPrompt } from './GuestLoginPrompt';
import { useAuthGate } from './useAuthGate';

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));

const open = jest.fn();

function Page() {
  const { isGuest, gateAction, gateModalVisible, closeGateModal } = useAuthGate();
  return (
    <>
      {isGuest && <GuestLoginPrompt />}
      <Button title="hero" onPress={() => gateAction(open)} />
      <AuthGateModal visible={gateModalVisible} onClose={closeGateModal} />
    </>
  );
}

test('a guest is invited, and the action waits for the next press', () => {
  render(<Page />);
  fireEvent.press(screen.getByText('hero'));
  fireEvent.press(screen.getByTestId('gate-login'));
  expect(router.push).toHaveBeenCalledWith('/(auth)/login');
  expect(screen.queryByTestId('auth-gate')).toBeNull();

  act(() => useAuthStore.setState({ isAuthenticated: true }));
  expect(screen.queryByTestId('guest-prompt')).toBeNull();
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('hero'));
  expect(open).toHaveBeenCalledTimes(1);

  act(() => useAuthStore.setState({ isAuthenticated: false }));
  expect(screen.getByTestId('guest-prompt')).toBeTruthy();
});
