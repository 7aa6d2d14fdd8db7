import { act, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';

import { resetPlayerData } from '@/stores/player/playerData';

import { celebrate, pauseCelebrations } from './celebrate';
import { CelebrationHost } from './CelebrationHost';

let mockPage = ['(tabs)', 'home'];
jest.mock('expo-router', () => ({ useSegments: () => mockPage }));
jest.mock('.', () => {
  const { View } = jest.requireActual('react-native');
  return { CelebrationBackdrop: ({ visible }: { visible: boolean }) => visible && <View testID="veil" /> };
});

type Props = { visible: boolean; name: string; onComplete?: () => void };
const Badge = ({ name, onComplete }: Props) => <Pressable testID={name} onPress={onComplete} />;
const Level = ({ name, onClose }: { name: string; onClose: () => void }) => (
  <Pressable testID={name} onPress={onClose} />
);

const shown = () => ['first', 'second', 'level', 'higher', 'veil'].filter((id) => screen.queryByTestId(id));
const close = (id: string): void => void act(() => screen.getByTestId(id).props.onClick());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  mockPage = ['(tabs)', 'home'];
});
afterEach(() => act(resetPlayerData));

it('shows one celebration at a time, a new level first, with a dark screen in between', async () => {
  render(<CelebrationHost />);
  act(() => {
    celebrate(Badge, { name: 'first' });
    celebrate(Badge, { name: 'second' });
    celebrate(Level, { name: 'level' }, { isFirst: true });
    celebrate(Level, { name: 'higher' }, { isFirst: true });
  });
  expect(shown()).toEqual(['first', 'veil']);
  close('first');
  expect(shown()).toEqual(['veil']);
  await pass(500);
  expect(shown()).toEqual(['higher', 'veil']);
  close('higher');
  await pass(500);
  expect(shown()).toEqual(['second', 'veil']);
  close('second');
  await pass(500);
  expect(shown()).toEqual([]);
});

it('waits during sign-in and while a screen holds the queue', () => {
  mockPage = ['(auth)', 'login'];
  const { rerender } = render(<CelebrationHost />);
  let resume = () => {};
  act(() => {
    celebrate(Badge, { name: 'first' });
    resume = pauseCelebrations();
  });
  expect(shown()).toEqual([]);
  mockPage = ['nto', '[id]'];
  rerender(<CelebrationHost />);
  expect(shown()).toEqual([]);
  act(() => resume());
  expect(shown()).toEqual(['first', 'veil']);
});

it('drops the celebrations of a player who leaves', async () => {
  render(<CelebrationHost />);
  act(() => {
    celebrate(Badge, { name: 'first' });
    celebrate(Badge, { name: 'second' });
  });
  act(resetPlayerData);
  await pass(1000);
  expect(shown()).toEqual([]);
});
