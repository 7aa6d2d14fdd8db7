import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AppAlert } from '@/components/shell/AppAlert';
import { readText, remove, writeText } from '@/services/storage';
import { useAuthStore } from '@/stores/useAuthStore';
import { openAt, pathname } from '@/testing/screens';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { SettingsScreen } from './SettingsScreen';

const signOut = jest.fn<Promise<void>, []>();
const deleteAccount = jest.fn<Promise<void>, []>();
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const choose = (text: string) => fireEvent.press(screen.getByText(text));

const Settings = () => (
  <>
    <SettingsScreen />
    <AppAlert />
  </>
);

beforeEach(() => {
  signOut.mockReset().mockResolvedValue();
  deleteAccount.mockReset().mockResolvedValue();
  useAuthStore.setState({ isAuthenticated: true, user: null, signOut, deleteAccount });
});

test('a sign-out leads to the sign-in, also when the backend could not be told', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  signOut.mockImplementation(async () => {
    useAuthStore.setState({ isAuthenticated: false });
    throw new Error('no network');
  });
  openAt('/settings', { '(tabs)/settings': Settings });
  press('sign-out');
  expect(signOut).not.toHaveBeenCalled();
  choose('Излез');
  await waitFor(() => expect(pathname()).toBe('/login'));
});

test('an account is deleted after two questions, and a refusal is told', async () => {
  deleteAccount.mockRejectedValueOnce(new Error('Not authenticated'));
  openAt('/settings', { '(tabs)/settings': Settings });
  for (const attempt of [1, 2]) {
    press('delete-account');
    choose('Изтрий');
    expect(deleteAccount).toHaveBeenCalledTimes(attempt - 1);
    choose('Изтрий завинаги');
    if (attempt === 1) {
      expect(await screen.findByText('Not authenticated')).toBeTruthy();
      choose('OK');
    }
  }
  await waitFor(() => expect(pathname()).toBe('/login'));
});

test('the guest card takes the player card’s place when the player leaves', () => {
  openAt('/settings', { '(tabs)/settings': Settings });
  expect(screen.getByText('0 / 300 XP')).toBeTruthy();
  act(() => useAuthStore.setState({ isAuthenticated: false }));
  expect(screen.queryByTestId('sign-out')).toBeNull();
  press('guest-card');
  expect(pathname()).toBe('/login');
});

test('the language changes at once, and the narrator is remembered', async () => {
  await writeText('tts-enabled', 'false');
  openAt('/settings', { '(tabs)/settings': Settings });
  await waitFor(() => expect(screen.getByTestId('narrator')).not.toBeChecked());
  press('narrator');
  await waitFor(async () => expect(await readText('tts-enabled')).toBe('true'));

  press('language');
  press('language-en');
  expect(await screen.findByText('Settings')).toBeTruthy();
  expect(screen.queryByTestId('languages')).toBeNull();
  await act(() => useLanguageStore.getState().setLocale('bg'));
  await remove(['app_locale', 'tts-enabled']);
});
