import { act, renderHook } from '@testing-library/react-native';

import { useAlertStore } from '@/stores/useAlertStore';
import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';

import { useRating } from './useRating';

const mockRows = new Map<string, Record<string, unknown>>();
let mockNetwork = true;

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));
jest.mock('@/services/server/backend', () => ({
  backend: async () => ({
    from: () => ({
      select: () => ({
        eq: (_: string, id: number) => ({
          eq: (__: string, user: string) => ({
            maybeSingle: async () => ({ data: mockRows.get(`${user} ${id}`) ?? null, error: null }),
          }),
        }),
      }),
      upsert: async (row: Record<string, unknown>) => {
        if (!mockNetwork) return { error: new Error('no network') };
        mockRows.set(`${row.user_id} ${row.nto_id}`, row);
        return { error: null };
      },
    }),
  }),
}));

const quiet = () => act(async () => void (await new Promise(setImmediate)));
const signIn = async (id: string | null) => {
  act(() => useAuthStore.setState({ user: id ? ({ id } as UserProfile) : null }));
  await quiet();
};
const open = () => renderHook(() => useRating({ table: 'nto_ratings', column: 'nto_id', id: 64 })).result;

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockRows.clear();
  mockNetwork = true;
  await signIn('anna');
});
afterEach(() => jest.useRealTimers());

test('stars are sent with a trimmed comment, thanked for, and never shown to the next player', async () => {
  const page = open();
  act(() => page.current.open());
  await act(() => page.current.send());
  expect(mockRows.size).toBe(0);
  act(() => {
    page.current.setStars(4);
    page.current.setComment(' \n ');
  });
  await act(() => page.current.send());
  expect(mockRows.get('anna 64')).toMatchObject({ nto_id: 64, rating: 4, comment: null });
  expect(page.current).toMatchObject({ own: 4, phase: 'sent', isOpen: true });
  act(() => void jest.advanceTimersByTime(1500));
  expect(page.current).toMatchObject({ own: 4, phase: 'asking', isOpen: false, stars: 0 });

  await signIn('boris');
  expect(page.current.own).toBe(0);
  await signIn('anna');
  expect(page.current.own).toBe(4);
  act(() => page.current.open());
  expect(page.current.stars).toBe(4);
});

test.each([
  ['anna', 'Грешка'],
  [null, 'Вход'],
])('what %s typed stays when it could not be sent', async (player, title) => {
  mockNetwork = false;
  await signIn(player);
  const page = open();
  act(() => {
    page.current.setStars(5);
    page.current.setComment('Чудесно');
  });
  await act(() => page.current.send());
  expect(useAlertStore.getState().title).toBe(title);
  expect(page.current).toMatchObject({ stars: 5, comment: 'Чудесно', phase: 'asking', own: 0 });
});
