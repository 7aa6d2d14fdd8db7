import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import type { Position } from '@/rules/distance';
import { currentPosition, checkLocationPermission } from '@/services/phone/location';
import { LOADING_TIMEOUT_MS } from '@/services/tasks';
import { renderAppAt } from '@/testing/renderAppAt';

import { useNearbyPlaces } from './useNearbyPlaces';

jest.mock('@/components/shell/prefetchVisits', () => ({ prefetchVisits: jest.fn() }));
jest.mock('@/services/phone/location', () => ({
  currentPosition: jest.fn(),
  checkLocationPermission: jest.fn(),
}));

const RILA: Position = { latitude: 42.1334, longitude: 23.3402 };
const PLOVDIV: Position = { latitude: 42.1469, longitude: 24.751 };

const Nearest = () => <Text testID="nearest">{useNearbyPlaces().places[0]?.id}</Text>;
const nearest = () => screen.getByTestId('nearest').props.children;

test('measures the position again when the app comes to the front, and keeps the last one when that fails', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const returnToApp = () => act(async () => listen.mock.lastCall![1]('active'));
  jest.mocked(checkLocationPermission).mockResolvedValue(true);
  jest.mocked(currentPosition).mockResolvedValue(RILA);
  renderAppAt('/home', { '(tabs)/home': Nearest });
  await waitFor(() => expect(nearest()).toBe(64));

  jest.mocked(currentPosition).mockResolvedValue(PLOVDIV);
  await returnToApp();
  await waitFor(() => expect(nearest()).toBe(93));

  jest.mocked(currentPosition).mockRejectedValue(new Error('indoors'));
  await returnToApp();
  expect(nearest()).toBe(93);

  jest.mocked(checkLocationPermission).mockResolvedValue(false);
  await returnToApp();
  await waitFor(() => expect(nearest()).not.toBe(93));
});

test('shows sites without a distance while the question for the position waits for an answer', async () => {
  jest.useFakeTimers();
  jest.mocked(checkLocationPermission).mockReturnValue(new Promise(() => undefined));
  renderAppAt('/home', { '(tabs)/home': Nearest });
  expect(nearest()).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(LOADING_TIMEOUT_MS));
  expect(nearest()).toBeDefined();
  jest.useRealTimers();
});
