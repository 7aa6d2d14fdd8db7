import { act, renderHook } from '@testing-library/react-native';

import { useStage } from '@/components/reveal/celebrate';
import { computeBadges } from '@/rules/badges';
import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { useBadgeNews } from './useBadgeNews';

const badgesAfter = (...visits: number[]) =>
  computeBadges({ visitedIds: new Set(visits), visitTimestamps: {}, totalXP: 0, completedTasks: [] });

const inLine = () => {
  const { now, waiting } = useStage.getState();
  return waiting.length + (now ? 1 : 0);
};
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  useAuthStore.setState({ isLoading: false });
});
afterEach(() => jest.useRealTimers());

test('new badges are told one after the other, once, and not before all progress is at hand', async () => {
  const first = badgesAfter(64);
  const unlocked = first.filter((badge) => badge.unlocked).length;
  expect(unlocked).toBeGreaterThan(1);

  const page = renderHook(useBadgeNews, { initialProps: first });
  await pass();
  expect(inLine()).toBe(0);

  act(() => useNTOVisitStore.setState({ isLoaded: true }));
  await pass();
  expect(inLine()).toBe(unlocked);

  page.rerender(badgesAfter(64));
  page.unmount();
  renderHook(useBadgeNews, { initialProps: first });
  await pass();
  expect(inLine()).toBe(unlocked);
});
