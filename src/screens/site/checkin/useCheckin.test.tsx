import { act, renderHook } from '@testing-library/react-native';

import { siteById } from '@/data/sites';
import { useAlertStore } from '@/stores/useAlertStore';
import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import type { CheckinReport } from '@/stores/progress/visitSite';

import { useCheckin } from './useCheckin';

type Outcome = CheckinReport | { refusal: string } | undefined;

const mockRuns: ((outcome: Outcome) => void)[] = [];

jest.mock('@/stores/progress/visitSite', () => ({
  visitSite: () => new Promise<Outcome>((resolve) => mockRuns.push(resolve)),
}));
jest.mock('@/components/reveal', () => ({ loadCelebrations: async () => undefined }));
jest.mock('@/services/server/backend', () => ({
  backend: async () => Promise.reject(new Error('no network')),
}));

const rila = siteById(64)!;
const report: CheckinReport = {
  site: rila,
  rows: [{ label: 'Посещение', icon: 'place', xp: 30 }],
  summary: {},
  isWinner: false,
};
const quiet = () => act(async () => void (await new Promise(setImmediate)));
const open = () => renderHook(() => useCheckin(rila));
const visit = (...siteIds: number[]) =>
  act(() => useNTOVisitStore.setState({ visitedIds: new Set(siteIds) }));

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockRuns.length = 0;
  visit();
  useAlertStore.getState().hide();
});

test('a second press during the position fix, and a tap between two celebrations, change nothing', async () => {
  const { result } = open();
  act(() => void result.current.press());
  act(() => void result.current.press());
  await quiet();
  expect(result.current.isLooking).toBe(true);
  expect(mockRuns).toHaveLength(1);

  visit(64);
  mockRuns[0]!(report);
  await quiet();
  expect(result.current.isLooking).toBe(false);
  act(() => result.current.chain.stampDone());
  expect(result.current.chain.getState().step).toBe('pause');
  act(() => void result.current.press());
  await quiet();
  expect(useNTOVisitStore.getState().visitedIds).toContain(64);
  act(() => result.current.chain.stop());
});

test('a press on a visited site asks, and then takes the visit back and nothing else', async () => {
  visit(64, 65);
  const { result } = open();
  act(() => void result.current.press());
  await quiet();
  expect([...useNTOVisitStore.getState().visitedIds]).toEqual([64, 65]);
  const { buttons } = useAlertStore.getState();
  act(() => buttons.find(({ style }) => style === 'destructive')?.onPress?.());
  await quiet();
  expect([...useNTOVisitStore.getState().visitedIds]).toEqual([65]);
  expect(mockRuns).toHaveLength(0);
});

test('a refusal is told in its own words, and the next press tries again', async () => {
  const { result } = open();
  act(() => void result.current.press());
  await quiet();
  mockRuns[0]!({ refusal: 'Разстояние: 201 м.' });
  await quiet();
  expect(useAlertStore.getState()).toMatchObject({
    title: 'Не си достатъчно близо',
    message: 'Разстояние: 201 м.',
    buttons: [{ text: 'Разбрах' }],
  });
  expect(result.current.chain.getState().step).toBe('idle');
  act(() => void result.current.press());
  await quiet();
  expect(mockRuns).toHaveLength(2);
});

test('nothing shows on a page that was left, nor to the next player', async () => {
  const left = open();
  act(() => void left.result.current.press());
  await quiet();
  left.unmount();
  mockRuns[0]!({ refusal: 'Разстояние: 201 м.' });
  await quiet();
  expect(useAlertStore.getState().visible).toBe(false);

  const { result } = open();
  act(() => void result.current.press());
  await quiet();
  mockRuns[1]!(report);
  await quiet();
  expect(result.current.chain.getState().step).toBe('stamp');
  act(() => useAuthStore.setState({ user: { id: 'boris' } as UserProfile }));
  expect(result.current.chain.getState()).toMatchObject({ step: 'idle', rows: [] });
});
