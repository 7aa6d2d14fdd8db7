import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { Text } from 'react-native';

import { getSiteById } from '@/data/sites';
import { renderAppAt } from '@/testing/renderAppAt';

import { useIsNearSite } from './useIsNearSite';

const rila = getSiteById(64)!;
/** Null when the phone finds no position. */
let mockDistanceMetres: number | null;
let mockMeasurements: number;

jest.mock('@/services/phone/location', () => ({
  checkLocationPermission: async () => true,
  currentPosition: async () => {
    mockMeasurements += 1;
    if (mockDistanceMetres === null) throw new Error('no position');
    return { latitude: 42.1334 + (mockDistanceMetres / 6_371_000) * (180 / Math.PI), longitude: 23.3402 };
  },
}));

/** A press toggles whether the site is visited. */
function SitePage() {
  const [isVisited, setVisited] = useState(false);
  const isNear = useIsNearSite(rila, isVisited);
  return (
    <Text testID="page" onPress={() => setVisited(!isVisited)}>
      {isNear ? 'near' : 'far'}
    </Text>
  );
}

const wait = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
const toggleVisited = () => fireEvent.press(screen.getByTestId('page'));
const measurementsAndText = () => [
  mockMeasurements,
  screen.getByTestId('page', { includeHiddenElements: true }).props.children,
];

beforeEach(async () => {
  jest.useFakeTimers();
  mockMeasurements = 0;
  mockDistanceMetres = 201;
  renderAppAt('/nto/64', { _layout: () => <Stack />, 'nto/[id]': SitePage });
  await wait(0);
});
afterEach(() => jest.useRealTimers());

test('measures every 30 seconds until the player is near the site', async () => {
  expect(measurementsAndText()).toEqual([1, 'far']);
  mockDistanceMetres = null;
  await wait(30_000);
  expect(measurementsAndText()).toEqual([2, 'far']);
  mockDistanceMetres = 199.9;
  await wait(30_000);
  expect(measurementsAndText()).toEqual([3, 'near']);

  mockDistanceMetres = 5000;
  await wait(120_000);
  toggleVisited();
  await wait(120_000);
  expect(measurementsAndText()).toEqual([3, 'near']);
  toggleVisited();
  await wait(0);
  expect(measurementsAndText()).toEqual([4, 'far']);
  screen.unmount();
  await wait(120_000);
  expect(mockMeasurements).toBe(4);
});

test('measures only while the page is focused', async () => {
  act(() => router.push('/terms'));
  await wait(120_000);
  expect(measurementsAndText()).toEqual([1, 'far']);
  act(() => router.back());
  await wait(0);
  expect(measurementsAndText()).toEqual([2, 'far']);
});
