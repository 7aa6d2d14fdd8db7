import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { router } from 'expo-router';

import type { LeaderboardRow } from '@/rules/ranking';
import { loadRanking } from '@/services/server/ranking';
import { useAuthStore } from '@/stores/useAuthStore';
import { renderAppAt } from '@/testing/renderAppAt';

import { LeaderboardScreen } from './LeaderboardScreen';

jest.mock('@/services/server/ranking', () => ({ loadRanking: jest.fn() }));

const row = (rank: number, display_name: string, points: number, isCurrentUser = false): LeaderboardRow => ({
  id: `00000${rank}${isCurrentUser ? 'a' : 'b'}`,
  rank,
  display_name,
  points,
  isCurrentUser,
  avatar_url: null,
  level: 1,
  visits: 1,
});

const open = (rows: LeaderboardRow[] | Error) => {
  jest.mocked(loadRanking).mockImplementation(async () => {
    if (rows instanceof Error) throw rows;
    return rows;
  });
  useAuthStore.setState({ isAuthenticated: true });
  renderAppAt('/leaderboard', { '(tabs)/leaderboard': LeaderboardScreen });
};

test('a single player stands in the middle of the podium, between two free places', async () => {
  open([row(1, 'Елена', 50, true)]);
  const podium = within(await screen.findByTestId('podium'));
  expect(podium.getAllByText('—')).toHaveLength(2);
  expect(podium.getByText('Елена')).toBeTruthy();
  expect(podium.getByText('1 обект')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByText('Награди')));
  expect(within(screen.getByTestId('prizes')).getAllByText('Елена')).toHaveLength(1);
});

test('a player with as many points as the first, but sorted fourth, is not on the podium', async () => {
  open([row(1, 'Анна', 50), row(2, 'Борис', 50), row(3, 'Вера', 50), row(1, 'Елена', 50, true)]);
  expect(within(await screen.findByTestId('podium')).queryByText('Елена')).toBeNull();
  // In the list, and pinned below it.
  expect(screen.getAllByTestId('own-rank', { includeHiddenElements: true })).toHaveLength(2);
});

test('an empty ranking and a failed request each show a message', async () => {
  open([]);
  expect(await screen.findByText('Все още няма потребители в класацията.')).toBeTruthy();
  screen.unmount();

  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  open(new Error('no network'));
  const retry = await screen.findByText('Опитай отново');
  jest.mocked(loadRanking).mockResolvedValue([row(1, 'Анна', 50)]);
  fireEvent.press(retry);
  expect(await screen.findByTestId('podium')).toBeTruthy();
});

test('shows a new ranking when it is opened again', async () => {
  open([row(1, 'Анна', 50)]);
  expect(within(await screen.findByTestId('podium')).getByText('Анна')).toBeTruthy();
  await act(async () => router.push('/terms'));
  jest.mocked(loadRanking).mockResolvedValue([row(1, 'Елена', 60, true), row(2, 'Анна', 50)]);
  await act(async () => router.back());
  expect(within(screen.getByTestId('podium')).getByText('Елена')).toBeTruthy();
});
