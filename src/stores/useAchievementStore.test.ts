import { resetPlayerData } from './player/playerData';
import { useAchievementStore } from './useAchievementStore';
import { useAuthStore, type UserProfile } from './useAuthStore';

let mockAnswer: { data: unknown; error: unknown };
const mockTables: Record<string, unknown[] | null> = {};

jest.mock('@/services/server/backend', () => {
  const rows = (table: string) => {
    const question = {
      select: () => question,
      match: () => question,
      order: () => question,
      then: (done: (answer: { data: unknown }) => void) => done({ data: mockTables[table] ?? null }),
    };
    return question;
  };
  return { getBackendClient: async () => ({ rpc: async () => mockAnswer, from: rows }) };
});

const store = () => useAchievementStore.getState();
const signIn = (id: string) => useAuthStore.setState({ isAuthenticated: true, user: { id } as UserProfile });

beforeEach(() => signIn('anna'));

test('updates progress and title after a successful action', async () => {
  mockTables.global_titles = [0, 5, 5, 10].map((badges_required, index) => ({
    id: `title-${index}`,
    badges_required,
    sort_order: index,
  }));
  await store().fetchGlobalTitles();
  expect(store().currentGlobalTitle()?.id).toBe('title-0');

  mockTables.user_place_progress = [{ place_id: 'rila', current_tier: 2, total_points: null }];
  mockTables.user_place_achievements = Array.from({ length: 7 }, (_, index) => ({
    achievement_id: `${index}`,
  }));
  mockAnswer = { data: { success: false }, error: null };
  await store().recordAction('anna', 'rila', 'read_story');
  expect(store().getPlaceTier('rila')).toBe(0);

  mockAnswer = { data: { success: true, points_earned: 5 }, error: null };
  expect(await store().recordAction('anna', 'rila', 'read_story')).toMatchObject({ points_earned: 5 });
  expect(store().isLoading).toBe(false);
  expect([store().getPlaceTier('rila'), store().getPlacePoints('rila')]).toEqual([2, 0]);
  expect(store().currentGlobalTitle()?.id).toBe('title-1');

  const late = store().fetchUserProgress('anna');
  resetPlayerData();
  signIn('boris');
  await late;
  expect(store()).toMatchObject({ isLoading: false, userProgress: new Map(), earnedAchievements: [] });
});

test('rejects when an action could not be reported, so that the page can try again', async () => {
  const error = new Error('no network');
  mockAnswer = { data: null, error };
  await expect(store().recordAction('anna', 'rila', 'view_photos')).rejects.toBe(error);
  mockAnswer = { data: null, error: null };
  await expect(store().recordAction('anna', 'rila', 'view_photos')).rejects.toThrow();
});

test('keeps achievements, but not titles, when they cannot be loaded again', async () => {
  mockTables.place_achievements = [1, 2].map((tier) => ({ id: `${tier}`, place_id: 'rila', tier }));
  await store().fetchAllAchievements();
  mockTables.place_achievements = null;
  mockTables.global_titles = null;
  await Promise.all([store().fetchAllAchievements(), store().fetchGlobalTitles()]);
  expect(store().placeAchievements.get('rila')).toHaveLength(2);
  expect(store().globalTitles).toEqual([]);
});
