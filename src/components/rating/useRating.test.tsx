import { act, renderHook } from '@testing-library/react-native';

import { useAlertStore } from '@/stores/useAlertStore';
import { useAuthStore, type UserProfile } from '@/stores/useAuthStore';

import { useRating } from './useRating';

const mockRows = new Map<string, Record<string, unknown>>();
let mockIsOnline = true;

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));
jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => ({
    from: () => ({
      select: () => ({
        eq: (_: string, id: number) => ({
          eq: (__: string, user: string) => ({
            maybeSingle: async () => ({ data: mockRows.get(`${user} ${id}`) ?? null, error: null }),
          }),
        }),
      }),
      upsert: async (row: Record<string, unknown>) => {
        if (!mockIsOnline) return { error: new Error('no network') };
        mockRows.set(`${row.user_id} ${row.nto_id}`, row);
        return { error: null };
      },
    }),
  }),
}));

const waitForRequests = () => act(async () => void (await new Promise(setImmediate)));
const signIn = async (id: string | null) => {
  act(() => useAuthStore.setState({ user: id ? ({ id } as UserProfile) : null }));
  await waitForRequests();
};
const renderRating = () =>
  renderHook(() => useRating({ table: 'nto_ratings', column: 'nto_id', id: 64 })).result;

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockRows.clear();
  mockIsOnline = true;
  await signIn('anna');
});
afterEach(() => jest.useRealTimers());

test('saves the stars with a trimmed comment, and does not show them to the next player', async () => {
  const rating = renderRating();
  act(() => rating.current.open());
  await act(() => rating.current.send());
  expect(mockRows.size).toBe(0);
  act(() => {
    rating.current.setStars(4);
    rating.current.setComment(' \n ');
  });
  await act(() => rating.current.send());
  expect(mockRows.get('anna 64')).toMatchObject({ nto_id: 64, rating: 4, comment: null });
  expect(rating.current.ownStars).toBe(4);
  expect(rating.current).toMatchObject({ phase: 'sent', isOpen: true });
  act(() => void jest.advanceTimersByTime(1500));
  expect(rating.current.ownStars).toBe(4);
  expect(rating.current).toMatchObject({ phase: 'asking', isOpen: false, stars: 0 });

  await signIn('boris');
  expect(rating.current.ownStars).toBe(0);
  await signIn('anna');
  expect(rating.current.ownStars).toBe(4);
  act(() => rating.current.open());
  expect(rating.current.stars).toBe(4);
});

test.each([
  ['anna', 'Грешка'],
  [null, 'Вход'],
])('keeps the input of player %s when it could not be sent', async (player, title) => {
  mockIsOnline = false;
  await signIn(player);
  const rating = renderRating();
  act(() => {
    rating.current.setStars(5);
    rating.current.setComment('Чудесно');
  });
  await act(() => rating.current.send());
  expect(useAlertStore.getState().title).toBe(title);
  expect(rating.current.ownStars).toBe(0);
  expect(rating.current).toMatchObject({ stars: 5, comment: 'Чудесно', phase: 'asking' });
});
