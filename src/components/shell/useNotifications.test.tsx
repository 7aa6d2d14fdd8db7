import { act, waitFor } from '@testing-library/react-native';
import { router, Slot } from 'expo-router';

import type { StartPush } from '@/services/phone/push.types';
import { openAt, pathname } from '@/testing/screens';

import { useNotifications } from './useNotifications';

let tap: (data: unknown) => void = () => undefined;
const mockStart: StartPush = (onTap) => {
  tap = onTap;
  return () => undefined;
};
jest.mock('@/services/firstScreen', () => ({ firstScreenDrawn: Promise.resolve() }));
jest.mock('@/services/phone/push', () => ({ startPush: (onTap: never) => mockStart(onTap) }));

function Root() {
  useNotifications();
  return <Slot />;
}

test('opens the page of a tapped notification after the splash screen', async () => {
  openAt('/', { _layout: Root });
  const initialTap = tap;
  await waitFor(() => expect(tap).not.toBe(initialTap));
  act(() => tap({ type: 'nto', id: 64 }));
  expect(pathname()).toBe('/');
  act(() => router.replace('/(tabs)/home'));
  await waitFor(() => expect(pathname()).toBe('/nto/64'));

  act(() => tap({ type: 'news' }));
  act(() => tap({ type: 'nto' }));
  await waitFor(() => expect(pathname()).toBe('/home'));
});
