import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import * as nativeIntent from '@/app/+native-intent';
import { writeText } from '@/services/storage';
import { useAuthStore } from '@/stores/useAuthStore';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';

import { LoginScreen } from './LoginScreen';

const listeners: ((event: { url: string }) => void)[] = [];

beforeEach(() => {
  const linking = require('expo-linking') as { addEventListener: unknown };
  linking.addEventListener = (_: string, listener: (typeof listeners)[number]) => {
    listeners.push(listener);
    return { remove: () => undefined };
  };
});

test('a sign-in with Facebook closes the login screen and leaves no empty page open', async () => {
  await writeText('hasSeenOnboarding', '1');
  // On Android the provider's answer reaches the app as a link, which the router receives too.
  const signInWithFacebook = async () => {
    listeners.forEach((listener) => listener({ url: 'velmora://auth/callback#access_token=a' }));
  };
  useAuthStore.setState({ signInWithFacebook });
  renderAppAt('/login', { '(auth)/login': LoginScreen, '+native-intent': nativeIntent as never });
  expect(listeners.length).toBeGreaterThan(0);
  fireEvent.press(screen.getByTestId('facebook'));
  await waitFor(() => expect(getCurrentPath()).toBe('/home'));
});
