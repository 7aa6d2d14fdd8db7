import { act, renderHook } from '@testing-library/react-native';

import { useCelebrationQueue } from '@/components/reveal/celebrate';
import { computeBadges } from '@/rules/badges';
import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { useCelebrateNewBadges } from './useCelebrateNewBadges';

const badges = computeBadges({
  visitedIds: new Set([64]),
  visitTimestamps: {},
  totalXP: 0,
  completedTasks: [],
});
const renderBadgeNews = () =>
  renderHook((isInFront: boolean) => useCelebrateNewBadges(badges, isInFront), { initialProps: true });

const countCelebrations = () => {
  const { now, waiting } = useCelebrationQueue.getState();
  return waiting.length + (now ? 1 : 0);
};
const passOneSecond = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  useAuthStore.setState({ isLoading: false });
});
afterEach(() => jest.useRealTimers());

test('celebrates each new badge once, and only while the badges screen is in front', async () => {
  const unlocked = badges.filter((badge) => badge.unlocked).length;
  expect(unlocked).toBeGreaterThan(1);

  const page = renderBadgeNews();
  await passOneSecond();
  expect(countCelebrations()).toBe(0);

  page.rerender(false);
  act(() => useNTOVisitStore.setState({ isLoaded: true }));
  await passOneSecond();
  expect(countCelebrations()).toBe(0);

  page.rerender(true);
  await passOneSecond();
  expect(countCelebrations()).toBe(unlocked);

  page.unmount();
  renderBadgeNews();
  await passOneSecond();
  expect(countCelebrations()).toBe(unlocked);
});
