import { act, waitFor } from '@testing-library/react-native';
import { router, Slot } from 'expo-router';

import type { StartPushNotifications } from '@/services/phone/pushNotifications.types';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';

import { useNotifications } from './useNotifications';

let tap: (data: unknown) => void = () => undefined;
const mockStart: StartPushNotifications = (onTap) => {
  tap = onTap;
  return () => undefined;
};
jest.mock('@/services/firstScreen', () => ({ firstScreenDrawn: Promise.resolve() }));
jest.mock('@/services/phone/pushNotifications', () => ({
  startPushNotifications: (onTap: never) => mockStart(onTap),
}));

function Root() {
  useNotifications();
  return <Slot />;
}

test('opens the page of a tapped notification after the splash screen', async () => {
  renderAppAt('/', { _layout: Root });
  const initialTap = tap;
  await waitFor(() => expect(tap).not.toBe(initialTap));
  act(() => tap({ type: 'nto', id: 64 }));
  expect(getCurrentPath()).toBe('/');
  act(() => router.replace('/(tabs)/home'));
  await waitFor(() => expect(getCurrentPath()).toBe('/nto/64'));

  act(() => tap({ type: 'news' }));
  act(() => tap({ type: 'nto' }));
  await waitFor(() => expect(getCurrentPath()).toBe('/home'));
});
