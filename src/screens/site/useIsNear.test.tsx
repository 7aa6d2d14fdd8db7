import { act, renderHook } from '@testing-library/react-native';

import { siteById } from '@/data/sites';

import { useIsNear } from './useIsNear';

const rila = siteById(64)!;
/** From the site; null when the phone cannot tell. */
let mockMetres: number | null = null;
let mockLooks = 0;

jest.mock('@/services/phone/location', () => ({
  locationAllowed: async () => true,
  currentPosition: async () => {
    mockLooks += 1;
    if (mockMetres === null) throw new Error('no position');
    return { latitude: 42.1334 + (mockMetres / 6_371_000) * (180 / Math.PI), longitude: 23.3402 };
  },
}));

const wait = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));

test('the phone looks for the traveller every half minute, until they are there', async () => {
  jest.useFakeTimers();
  mockMetres = 201;
  const page = renderHook((isVisited: boolean) => useIsNear(rila, isVisited), { initialProps: false });
  await wait(0);
  expect([mockLooks, page.result.current]).toEqual([1, false]);
  mockMetres = null;
  await wait(30_000);
  expect([mockLooks, page.result.current]).toEqual([2, false]);
  mockMetres = 199.9;
  await wait(30_000);
  expect([mockLooks, page.result.current]).toEqual([3, true]);

  // From here on they may walk around, and nobody looks for them.
  mockMetres = 5000;
  await wait(120_000);
  page.rerender(true);
  await wait(120_000);
  expect([mockLooks, page.result.current]).toEqual([3, true]);
  page.rerender(false);
  await wait(0);
  expect([mockLooks, page.result.current]).toEqual([4, false]);
  page.unmount();
  await wait(120_000);
  expect(mockLooks).toBe(4);
  jest.useRealTimers();
});
