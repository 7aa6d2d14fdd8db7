import { create } from 'zustand';

import {
  type ActionPoints,
  type GlobalTitle,
  loadActionPoints,
  loadEarned,
  loadLadder,
  loadLadders,
  loadPlaceProgress,
  loadTitles,
  type PlaceAchievementRow,
  type PlaceActionAnswer,
  type PlaceActionType,
  type PlaceProgress,
  recordPlaceAction,
} from '@/services/server/achievements';

import { onPlayerLeaves } from './player/playerData';
import { signedInPlayer } from './useAuthStore';

interface Standing {
  userProgress: ReadonlyMap<string, PlaceProgress>;
  earnedAchievements: readonly { achievement_id: string }[];
}

interface AchievementState extends Standing {
  placeAchievements: ReadonlyMap<string, readonly PlaceAchievementRow[]>;
  globalTitles: readonly GlobalTitle[];
  actionPoints: readonly ActionPoints[];
  isLoading: boolean;

  // From here to `recordAction` all is ready for a page of achievements, which no screen shows yet.
  totalBadgesEarned(): number;
  /** The highest title that the earned achievements reach. */
  currentGlobalTitle(): GlobalTitle | null;
  getPlaceProgress(placeId: string): PlaceProgress | null;
  getPlaceTier(placeId: string): number;
  getPlacePoints(placeId: string): number;
  fetchPlaceAchievements(placeId: string): Promise<void>;
  fetchAllAchievements(): Promise<void>;
  fetchUserProgress(userId: string): Promise<void>;
  fetchGlobalTitles(): Promise<void>;
  fetchActionPoints(): Promise<void>;
  /** Tells the backend what the player did at a place. Rejects when it could not be told. */
  recordAction(userId: string, placeId: string, type: PlaceActionType): Promise<PlaceActionAnswer>;
}

const NOTHING: Standing = { userProgress: new Map(), earnedAchievements: [] };

export const useAchievementStore = create<AchievementState>()((set, get) => {
  onPlayerLeaves(() => set(NOTHING));

  return {
    ...NOTHING,
    placeAchievements: new Map(),
    globalTitles: [],
    actionPoints: [],
    isLoading: false,

    totalBadgesEarned: () => get().earnedAchievements.length,

    currentGlobalTitle: () => {
      const earned = get().totalBadgesEarned();
      return get()
        .globalTitles.filter((title) => title.badges_required <= earned)
        .reduce<GlobalTitle | null>(
          (best, title) => (best && best.badges_required >= title.badges_required ? best : title),
          null,
        );
    },

    getPlaceProgress: (placeId) => get().userProgress.get(placeId) ?? null,
    getPlaceTier: (placeId) => get().getPlaceProgress(placeId)?.current_tier ?? 0,
    getPlacePoints: (placeId) => get().getPlaceProgress(placeId)?.total_points ?? 0,

    fetchPlaceAchievements: async (placeId) => {
      const ladder = await loadLadder(placeId);
      if (ladder) set({ placeAchievements: new Map([...get().placeAchievements, [placeId, ladder]]) });
    },

    fetchAllAchievements: async () => {
      const all = await loadLadders();
      if (!all) return;
      const ladders = new Map<string, PlaceAchievementRow[]>();
      for (const row of all) ladders.set(row.place_id, [...(ladders.get(row.place_id) ?? []), row]);
      set({ placeAchievements: ladders });
    },

    fetchUserProgress: async (userId) => {
      set({ isLoading: true });
      const [progress, earned] = await Promise.all([loadPlaceProgress(userId), loadEarned(userId)]);
      // Somebody else may have signed in meanwhile.
      if (signedInPlayer() !== userId) return set({ isLoading: false });
      set({
        userProgress: new Map(progress?.map((row) => [row.place_id, row])),
        earnedAchievements: earned ?? [],
        isLoading: false,
      });
    },

    fetchGlobalTitles: async () => {
      set({ globalTitles: (await loadTitles()) ?? [] });
    },

    fetchActionPoints: async () => {
      set({ actionPoints: (await loadActionPoints()) ?? [] });
    },

    recordAction: async (userId, placeId, type) => {
      const answer = await recordPlaceAction(userId, placeId, type);
      if (answer.success) await get().fetchUserProgress(userId);
      return answer;
    },
  };
});
