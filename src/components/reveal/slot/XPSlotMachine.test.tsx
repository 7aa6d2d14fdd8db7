import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { xpToDigits } from '../tables/slot';
import { XPSlotMachine } from './XPSlotMachine';

jest.mock('@/services/sound/soundEffects', () => ({ playSoundEffect: jest.fn() }));
jest.mock('@/components/ui/Picture', () => ({
  Picture: () => null,
  prefetchPicture: () => Promise.reject(new Error('offline')),
}));

const done = jest.fn();
/** In small steps, because each render may start the timers of the next one. */
async function pass(ms: number) {
  for (let left = ms; left > 0; left -= 20)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(20, left)));
}
const finale = () => screen.queryByTestId('slot-close');

const machine = (amounts: number[], boost: number) => (
  // Callers create a new list with every render.
  <XPSlotMachine
    visible
    rewards={amounts.map((xp) => ({ label: `${xp}`, icon: 'star', xp }))}
    boost={boost ? { multiplier: 2, xp: boost } : undefined}
    onComplete={done}
  />
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

it.each([
  [5, [0, 0, 5]],
  [1234, [1, 2, 3, 4]],
  [-3, [0, 0, 0]],
])('shows %i as digits', (xp, digits) => {
  expect(xpToDigits(xp)).toEqual(digits);
});

it.each([
  ['one reward', [5], 0, 3300, '+5 точки!'],
  ['a large one', [1234], 0, 4200, '+1234 точки!'],
  ['one reward with a booster', [30], 30, 6600, '+60 точки!'],
  ['three rewards', [30, 50, 100], 0, 6600, '+180 точки!'],
  ['three rewards with a booster', [30, 50, 100], 435, 9900, '+615 точки!'],
  ['a reward among treasures', [30, 0, 0], 0, 6600, '+30 точки!'],
  ['treasures that a booster counts', [0, 0], 230, 9750, '+230 точки!'],
])('counts %s', async (_, amounts, boost, ms, text) => {
  render(machine(amounts, boost));
  await pass(ms - 100);
  screen.rerender(machine(amounts, boost));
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
});

it('shows no total when only treasures were won', async () => {
  render(machine([0, 0], 0));
  await pass(3300);
  expect(finale()).not.toBeNull();
  expect(screen.queryByText('Общо')).toBeNull();
  expect(screen.queryByText(/точки/)).toBeNull();
});
