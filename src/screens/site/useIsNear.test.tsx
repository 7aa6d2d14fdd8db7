import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { Text } from 'react-native';

import { siteById } from '@/data/sites';
import { openAt } from '@/testing/screens';

import { useIsNear } from './useIsNear';

const rila = siteById(64)!;
/** From the site; null when the phone cannot tell. */
let mockMetres: number | null;
let mockMeasurements: number;

jest.mock('@/services/phone/location', () => ({
  locationAllowed: async () => true,
  currentPosition: async () => {
    mockMeasurements += 1;
    if (mockMetres === null) throw new Error('no position');
    return { latitude: 42.1334 + (mockMetres / 6_371_000) * (180 / Math.PI), longitude: 23.3402 };
  },
}));

/** A press marks the site as visited, and the next one takes that back. */
function SitePage() {
  const [isVisited, setVisited] = useState(false);
  const isNear = useIsNear(rila, isVisited);
  return (
    <Text testID="page" onPress={() => setVisited(!isVisited)}>
      {isNear ? 'near' : 'far'}
    </Text>
  );
}

const wait = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
const toggleVisited = () => fireEvent.press(screen.getByTestId('page'));
const seen = () => [
  mockMeasurements,
  screen.getByTestId('page', { includeHiddenElements: true }).props.children,
];

beforeEach(async () => {
  jest.useFakeTimers();
  mockMeasurements = 0;
  mockMetres = 201;
  openAt('/nto/64', { _layout: () => <Stack />, 'nto/[id]': SitePage });
  await wait(0);
});
afterEach(() => jest.useRealTimers());

test('measures every half minute until the player is there', async () => {
  expect(seen()).toEqual([1, 'far']);
  mockMetres = null;
  await wait(30_000);
  expect(seen()).toEqual([2, 'far']);
  mockMetres = 199.9;
  await wait(30_000);
  expect(seen()).toEqual([3, 'near']);

  mockMetres = 5000;
  await wait(120_000);
  toggleVisited();
  await wait(120_000);
  expect(seen()).toEqual([3, 'near']);
  toggleVisited();
  await wait(0);
  expect(seen()).toEqual([4, 'far']);
  screen.unmount();
  await wait(120_000);
  expect(mockMeasurements).toBe(4);
});

test('measures only on the page in front', async () => {
  act(() => router.push('/terms'));
  await wait(120_000);
  expect(seen()).toEqual([1, 'far']);
  act(() => router.back());
  await wait(0);
  expect(seen()).toEqual([2, 'far']);
});
