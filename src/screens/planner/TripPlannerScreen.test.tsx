import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { Position } from '@/rules/distance';
import { currentPosition } from '@/services/phone/location';
import { renderAppAt, getCurrentPath } from '@/testing/renderAppAt';

import { TripPlanner } from './TripPlannerScreen';

jest.mock('@/services/server/backend', () => ({ getBackendClient: () => new Promise(() => {}) }));
jest.mock('@/services/phone/location', () => ({
  checkLocationPermission: async () => true,
  currentPosition: jest.fn(),
}));

const PLEVEN: Position = { latitude: 43.41, longitude: 24.62 };

const open = () => renderAppAt('/trip-planner', { 'trip-planner': TripPlanner });
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const type = (text: string) => fireEvent.changeText(screen.getByTestId('town'), text);
const getTypedTown = () => screen.getByTestId('town').props.value;
const canGenerate = () => {
  const button = screen.queryByTestId('generate');
  return !!button && !button.props.accessibilityState?.disabled;
};

async function waitForPlan() {
  await act(() => jest.advanceTimersByTimeAsync(2500));
  await waitFor(() => expect(screen.queryByTestId('planning')).toBeNull());
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.mocked(currentPosition).mockReset().mockRejectedValue(new Error('no fix'));
});
afterEach(() => jest.useRealTimers());

test('without a position, only a town chosen from the list allows to plan a trip', async () => {
  open();
  await act(() => jest.advanceTimersByTimeAsync(10));
  expect(canGenerate()).toBe(false);
  type('бяла');
  expect(screen.getByText('Бяла (Варна)')).toBeTruthy();
  expect(screen.getByText('Бяла (Русе)')).toBeTruthy();
  type('Атлантида');
  expect(screen.getByText('Няма намерен град')).toBeTruthy();
  type('София');
  expect(canGenerate()).toBe(false);
  fireEvent.press(screen.getByText('София'));
  expect(canGenerate()).toBe(true);
  type('Софи');
  expect(canGenerate()).toBe(false);
});

test.each(['Видин', 'Ви'])('a late position does not replace the typed town: %s', async (text) => {
  let resolvePosition: (position: Position) => void = () => undefined;
  jest.mocked(currentPosition).mockReturnValue(new Promise((resolve) => (resolvePosition = resolve)));
  open();
  await act(() => jest.advanceTimersByTimeAsync(10));
  type(text);
  if (text === 'Видин') fireEvent.press(screen.getByText(text));
  await act(async () => resolvePosition(PLEVEN));
  expect(getTypedTown()).toBe(text);
});

test('fills in the nearest town, plans a trip from there and opens its first stop', async () => {
  jest.mocked(currentPosition).mockResolvedValue(PLEVEN);
  open();
  await waitFor(() => expect(getTypedTown()).toBe('Плевен'));
  press('generate');
  await waitForPlan();
  expect(screen.getByText('Твоят маршрут е готов!')).toBeTruthy();
  fireEvent.press(screen.getAllByTestId(/^stop-/)[0]!);
  expect(getCurrentPath()).toMatch(/^\/nto\/\d+$/);
});

test('tells when no site is within reach, and keeps the choices for another plan', async () => {
  open();
  type('Тутракан');
  fireEvent.press(screen.getByText('Тутракан'));
  choose('Природа');
  press('generate');
  await waitForPlan();
  expect(screen.getByText(/^Така не се стига до нито един обект/)).toBeTruthy();
  press('new-trip');
  expect(getTypedTown()).toBe('Тутракан');
  expect(screen.getByRole('radio', { name: 'Природа' })).toBeChecked();
});
