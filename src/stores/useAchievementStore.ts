import { create } from 'zustand';

import { backend } from '@/services/backend';
import { isRecord } from '@/services/storage';

import { onPlayerLeaves } from './player/playerData';

/** One tier of a place's ladder. Rows keep every column the backend sends; these are the ones the app reads. */
export interface PlaceAchievementRow {
  id: string;
  place_id: string;
  tier: number;
}

export interface PlaceProgress {
  user_id: string;
  place_id: string;
  current_tier: number | null;
  total_points: number | null;
}

export interface GlobalTitle {
  id: string;
  badges_required: number;
  sort_order: number;
}

export interface ActionPoints {
  action_type: string;
  points: number;
}

export type PlaceActionType = 'view_photos' | 'read_story' | 'answer_quiz';

export interface PlaceActionAnswer {
  success: boolean;
  [field: string]: unknown;
}

interface Standing {
  userProgress: ReadonlyMap<string, PlaceProgress>;
  earnedAchievements: readonly { achievement_id: string }[];
}

interface AchievementState extends Standing {
  placeAchievements: ReadonlyMap<string, readonly PlaceAchievementRow[]>;
  globalTitles: readonly GlobalTitle[];
  actionPoints: readonly ActionPoints[];
  isLoading: boolean;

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

type Filter = Readonly<Record<string, string>>;

/** All columns of the matching rows, or null when the backend does not answer. */
async function rows<T>(table: string, filter: Filter, ...order: string[]): Promise<T[] | null> {
  try {
    const supabase = await backend();
    let question = supabase.from(table).select('*').match(filter);
    for (const column of order) question = question.order(column);
    const { data } = await question;
    return data as T[] | null;
  } catch {
    return null;
  }
}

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
      const ladder = await rows<PlaceAchievementRow>('place_achievements', { place_id: placeId }, 'tier');
      if (ladder) set({ placeAchievements: new Map([...get().placeAchievements, [placeId, ladder]]) });
    },

    fetchAllAchievements: async () => {
      const all = await rows<PlaceAchievementRow>('place_achievements', {}, 'place_id', 'tier');
      if (!all) return;
      const ladders = new Map<string, PlaceAchievementRow[]>();
      for (const row of all) ladders.set(row.place_id, [...(ladders.get(row.place_id) ?? []), row]);
      set({ placeAchievements: ladders });
    },

    fetchUserProgress: async (userId) => {
      set({ isLoading: true });
      const [progress, earned] = await Promise.all([
        rows<PlaceProgress>('user_place_progress', { user_id: userId }),
        rows<{ achievement_id: string }>('user_place_achievements', { user_id: userId }),
      ]);
      set({
        userProgress: new Map(progress?.map((row) => [row.place_id, row])),
        earnedAchievements: earned ?? [],
        isLoading: false,
      });
    },

    fetchGlobalTitles: async () => {
      set({ globalTitles: (await rows<GlobalTitle>('global_titles', {}, 'sort_order')) ?? [] });
    },

    fetchActionPoints: async () => {
      set({ actionPoints: (await rows<ActionPoints>('action_points', {}, 'points')) ?? [] });
    },

    recordAction: async (userId, placeId, type) => {
      const supabase = await backend();
      const { data, error } = await supabase.rpc('record_place_action', {
        p_user_id: userId,
        p_place_id: placeId,
        p_action_type: type,
      });
      if (error) throw error;
      if (!isRecord(data)) throw new Error('an empty answer');
      const answer = data as PlaceActionAnswer;
      if (answer.success) await get().fetchUserProgress(userId);
      return answer;
    },
  };
});
