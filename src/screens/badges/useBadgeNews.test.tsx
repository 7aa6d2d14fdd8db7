import { act, renderHook } from '@testing-library/react-native';

import { useStage } from '@/components/reveal/celebrate';
import { computeBadges } from '@/rules/badges';
import { useAuthStore } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { useBadgeNews } from './useBadgeNews';

const badges = computeBadges({
  visitedIds: new Set([64]),
  visitTimestamps: {},
  totalXP: 0,
  completedTasks: [],
});
const open = () =>
  renderHook((isInFront: boolean) => useBadgeNews(badges, isInFront), { initialProps: true });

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

test('new badges are told one after the other, once, and only where somebody looks at them', async () => {
  const unlocked = badges.filter((badge) => badge.unlocked).length;
  expect(unlocked).toBeGreaterThan(1);

  const page = open();
  await pass();
  expect(inLine()).toBe(0);

  page.rerender(false);
  act(() => useNTOVisitStore.setState({ isLoaded: true }));
  await pass();
  expect(inLine()).toBe(0);

  page.rerender(true);
  await pass();
  expect(inLine()).toBe(unlocked);

  page.unmount();
  open();
  await pass();
  expect(inLine()).toBe(unlocked);
});
