import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';

import { removeKeys, writeText } from '@/services/storage';
import { useAuthStore } from '@/stores/useAuthStore';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';
import { bg } from '@/translations/ui/bg';

import { LoginScreen } from './LoginScreen';

const signIn = jest.fn<Promise<void>, [string, string]>();
const signInWithFacebook = jest.fn<Promise<void>, []>();

const open = (url = '/login') => renderAppAt(url, { '(auth)/login': LoginScreen });

function fill(email: string, password: string) {
  fireEvent.changeText(screen.getByTestId('email'), email);
  fireEvent.changeText(screen.getByTestId('password'), password);
  fireEvent.press(screen.getByTestId('login'));
}

beforeEach(async () => {
  signIn.mockReset().mockResolvedValue();
  signInWithFacebook.mockReset().mockResolvedValue();
  useAuthStore.setState({ signIn, signInWithFacebook, isAuthenticated: false });
  await writeText('hasSeenOnboarding', '1');
});

describe('leaving the sign-in leads', () => {
  test('home, when it is the only screen', async () => {
    open();
    fill('  elena@mail.bg ', ' secret ');
    await waitFor(() => expect(getCurrentPath()).toBe('/home'));
    expect(signIn).toHaveBeenCalledWith('elena@mail.bg', ' secret ');
  });

  test('back to the screen that asked for an account', async () => {
    open('/nto/64');
    act(() => router.push('/(auth)/login'));
    fireEvent.press(screen.getByTestId('facebook'));
    await waitFor(() => expect(getCurrentPath()).toBe('/nto/64'));
  });

  test('to the introduction, if it has not been seen', async () => {
    await removeKeys(['hasSeenOnboarding']);
    open();
    fireEvent.press(screen.getByTestId('skip'));
    await waitFor(() => expect(getCurrentPath()).toBe('/onboarding'));
  });

  test('past the form, for a partner who has signed in on the next page', async () => {
    renderAppAt('/nto/64', { _layout: Stack, '(auth)/login': LoginScreen, '(business)/login': () => null });
    act(() => router.push('/(auth)/login'));
    act(() => router.push('/(business)/login'));
    useAuthStore.setState({ isAuthenticated: true });
    act(() => router.back());
    await waitFor(() => expect(getCurrentPath()).toBe('/nto/64'));
  });

  test('nowhere, if the guest has already opened another screen', async () => {
    let finish = () => {};
    signIn.mockReturnValue(new Promise((resolve) => (finish = resolve)));
    open();
    fill('elena@mail.bg', 'secret');
    fireEvent.press(screen.getByTestId('skip'));
    await waitFor(() => expect(getCurrentPath()).toBe('/home'));
    act(() => router.push('/nto/64'));
    await act(async () => finish());
    expect(getCurrentPath()).toBe('/nto/64');
  });
});

test.each([
  ['Invalid login credentials', bg.auth.errorInvalidLogin],
  ['Email not confirmed', bg.auth.errorEmailNotConfirmed],
  ['timeout', bg.auth.errorLoginGeneral],
])('"%s" is shown as a readable message, and the form stays open', async (message, words) => {
  signIn.mockRejectedValue(new Error(message));
  open();
  fill('elena@mail.bg', 'secret');
  expect(await screen.findByText(words)).toBeTruthy();
  expect(getCurrentPath()).toBe('/login');
});

test('an e-mail address of spaces is refused', () => {
  open();
  fill('  ', 'secret');
  expect(screen.getByText(bg.auth.validationEmailRequired)).toBeTruthy();
  expect(signIn).not.toHaveBeenCalled();
});

test('closing the Facebook page shows no error', async () => {
  signInWithFacebook.mockRejectedValue(new Error('The user cancelled'));
  open();
  await act(async () => void fireEvent.press(screen.getByTestId('facebook')));
  expect(screen.queryByRole('alert')).toBeNull();
});
