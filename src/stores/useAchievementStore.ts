import { create } from 'zustand';

import {
  type ActionPointsRow,
  type GlobalTitle,
  loadActionPoints,
  loadEarnedAchievements,
  loadPlaceAchievementTiers,
  loadAllPlaceAchievementTiers,
  loadPlaceProgress,
  loadGlobalTitles,
  type PlaceAchievementRow,
  type PlaceActionAnswer,
  type PlaceActionType,
  type PlaceProgress,
  recordPlaceAction,
} from '@/services/server/achievements';

import { addPlayerResetListener } from './player/playerData';
import { getSignedInPlayerId } from './useAuthStore';

interface PlayerProgress {
  userProgress: ReadonlyMap<string, PlaceProgress>;
  earnedAchievements: readonly { achievement_id: string }[];
}

interface AchievementState extends PlayerProgress {
  placeAchievements: ReadonlyMap<string, readonly PlaceAchievementRow[]>;
  globalTitles: readonly GlobalTitle[];
  actionPoints: readonly ActionPointsRow[];
  isLoading: boolean;

  // Everything from here to `recordAction` is for a screen that does not exist yet.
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
  /** Reports an action at a place to the backend. Rejects when that fails. */
  recordAction(userId: string, placeId: string, type: PlaceActionType): Promise<PlaceActionAnswer>;
}

const NO_PROGRESS: PlayerProgress = { userProgress: new Map(), earnedAchievements: [] };

export const useAchievementStore = create<AchievementState>()((set, get) => {
  addPlayerResetListener(() => set(NO_PROGRESS));

  return {
    ...NO_PROGRESS,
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
      const achievements = await loadPlaceAchievementTiers(placeId);
      if (achievements)
        set({ placeAchievements: new Map([...get().placeAchievements, [placeId, achievements]]) });
    },

    fetchAllAchievements: async () => {
      const all = await loadAllPlaceAchievementTiers();
      if (!all) return;
      const byPlace = new Map<string, PlaceAchievementRow[]>();
      for (const row of all) byPlace.set(row.place_id, [...(byPlace.get(row.place_id) ?? []), row]);
      set({ placeAchievements: byPlace });
    },

    fetchUserProgress: async (userId) => {
      set({ isLoading: true });
      const [progress, earned] = await Promise.all([
        loadPlaceProgress(userId),
        loadEarnedAchievements(userId),
      ]);
      // Another player may have signed in while the request was running.
      if (getSignedInPlayerId() !== userId) return set({ isLoading: false });
      set({
        userProgress: new Map(progress?.map((row) => [row.place_id, row])),
        earnedAchievements: earned ?? [],
        isLoading: false,
      });
    },

    fetchGlobalTitles: async () => {
      set({ globalTitles: (await loadGlobalTitles()) ?? [] });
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
