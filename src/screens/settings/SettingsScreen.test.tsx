import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AppAlert } from '@/components/shell/AppAlert';
import { readText, removeKeys, writeText } from '@/services/storage';
import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';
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

test('opens the login page after a sign-out, even if the backend does not answer', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  signOut.mockImplementation(async () => {
    useAuthStore.setState({ isAuthenticated: false });
    throw new Error('no network');
  });
  renderAppAt('/settings', { '(tabs)/settings': Settings });
  press('sign-out');
  expect(signOut).not.toHaveBeenCalled();
  choose('Излез');
  await waitFor(() => expect(getCurrentPath()).toBe('/login'));
});

test('deletes an account after two confirmations, and shows an error when that fails', async () => {
  deleteAccount.mockRejectedValueOnce(new Error('Not authenticated'));
  renderAppAt('/settings', { '(tabs)/settings': Settings });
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
  await waitFor(() => expect(getCurrentPath()).toBe('/login'));
});

test('shows the points that were won without a network', () => {
  useAuthStore.setState({ user: { xp: 400 } as UserProfile });
  useNTOVisitStore.setState({ totalXP: 650 });
  renderAppAt('/settings', { '(tabs)/settings': Settings });
  expect(screen.getByText('350 / 700 XP')).toBeTruthy();
  act(() => useNTOVisitStore.setState({ totalXP: 0 }));
});

test('shows no zeros before the account is loaded, and the guest card after a sign-out', () => {
  renderAppAt('/settings', { '(tabs)/settings': Settings });
  expect(screen.getByTestId('xp')).toHaveTextContent('Зареждане...');
  act(() => useAuthStore.setState({ user: { xp: 0 } as UserProfile }));
  expect(screen.getByText('0 / 300 XP')).toBeTruthy();
  act(() => useAuthStore.setState({ isAuthenticated: false }));
  expect(screen.queryByTestId('sign-out')).toBeNull();
  press('guest-card');
  expect(getCurrentPath()).toBe('/login');
});

test('changes the language at once, and saves whether the narrator speaks', async () => {
  await writeText('tts-enabled', 'false');
  renderAppAt('/settings', { '(tabs)/settings': Settings });
  await waitFor(() => expect(screen.getByTestId('narrator')).not.toBeChecked());
  press('narrator');
  await waitFor(async () => expect(await readText('tts-enabled')).toBe('true'));

  press('language');
  press('language-en');
  expect(await screen.findByText('Settings')).toBeTruthy();
  expect(screen.queryByTestId('languages')).toBeNull();
  await act(() => useLanguageStore.getState().setLocale('bg'));
  await removeKeys(['app_locale', 'tts-enabled']);
});
