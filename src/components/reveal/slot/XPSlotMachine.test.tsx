import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';

import { xpToDigits } from '../tables/slot';
import { XPSlotMachine } from './XPSlotMachine';

jest.mock('@/services/sound/sound', () => ({ playOnce: jest.fn() }));
jest.mock('@/components/ui/Picture', () => ({
  Picture: () => null,
  fetchPicture: () => Promise.reject(new Error('offline')),
}));

const done = jest.fn();
const credit = jest.fn(() => Promise.reject(new Error('storage is full')));
/** In small steps: what one step draws starts the timers of the next. */
async function pass(ms: number) {
  for (let left = ms; left > 0; left -= 20)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(20, left)));
}
const finale = () => screen.queryByTestId('slot-close');

const machine = (...amounts: number[]) => (
  // A new list with every render, as callers make it.
  <XPSlotMachine
    visible
    rewards={amounts.map((xp) => ({ label: `${xp}`, icon: 'star', xp }))}
    onComplete={done}
  />
);

const boost = (multiplier: number, lasts: number) =>
  useShopStore.setState({
    activeBooster: { id: 'x', multiplier, activatedAt: Date.now(), expiresAt: Date.now() + lasts },
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  useShopStore.setState({ activeBooster: null });
  useNTOVisitStore.setState({ addBonusXP: credit });
});
afterEach(() => jest.useRealTimers());

it.each([
  [5, [0, 0, 5]],
  [1234, [1, 2, 3, 4]],
  [-3, [0, 0, 0]],
])('sets %i on the reels', (xp, digits) => {
  expect(xpToDigits(xp)).toEqual(digits);
});

it.each([
  ['one reward', [5], 1, 3300, '+5 точки!', 0],
  ['a large one', [1234], 1, 4200, '+1234 точки!', 0],
  ['one reward with a booster', [30], 2, 6600, '+60 точки!', 30],
  ['three rewards', [30, 50, 100], 1, 6600, '+180 точки!', 0],
  ['three rewards with a booster', [30, 50, 100], 2, 9900, '+360 точки!', 180],
  ['half a point', [15, 30], 1.5, 9750, '+68 точки!', 23],
])('counts %s', async (_, amounts, multiplier, ms, text, surplus) => {
  if (multiplier > 1) boost(multiplier, 60_000);
  render(machine(...amounts));
  await pass(ms - 100);
  screen.rerender(machine(...amounts));
  expect(finale()).toBeNull();
  fireEvent(screen.getByTestId('slot-machine'), 'requestClose');
  await pass(200);
  expect(screen.queryByText(text)).not.toBeNull();

  fireEvent.press(finale()!);
  fireEvent.press(finale()!);
  await pass(390);
  expect(done).not.toHaveBeenCalled();
  await pass(1000);
  expect(done).toHaveBeenCalledTimes(1);
  expect(credit.mock.calls).toEqual(surplus ? [[surplus, `Boost x${multiplier}`]] : []);
});

it.each([500, 3200, 7200, 9500])('ends without a bonus when the booster runs out after %i ms', async (ms) => {
  boost(2, ms);
  render(machine(30, 50, 100));
  await pass(10_000);
  expect(screen.queryByText('+180 точки!')).not.toBeNull();
  fireEvent.press(finale()!);
  await pass(400);
  expect(done).toHaveBeenCalledTimes(1);
  expect(credit).not.toHaveBeenCalled();
});
