import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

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
