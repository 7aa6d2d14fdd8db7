import { isRecord } from '@/services/storage';

import { type Backend, getBackendClient } from './backend';

/** One achievement of a place. The rows have more columns, but the app uses only these. */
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

export interface ActionPointsRow {
  action_type: string;
  points: number;
}

export type PlaceActionType = 'view_photos' | 'read_story' | 'answer_quiz';

export interface PlaceActionAnswer {
  success: boolean;
  [field: string]: unknown;
}

/** Null when the backend cannot be reached. */
async function loadRows<T>(
  query: (supabase: Backend) => PromiseLike<{ data: T[] | null }>,
): Promise<T[] | null> {
  try {
    return (await query(await getBackendClient())).data;
  } catch {
    return null;
  }
}

export const loadPlaceAchievementTiers = (placeId: string): Promise<PlaceAchievementRow[] | null> =>
  loadRows((supabase) =>
    supabase.from('place_achievements').select('*').match({ place_id: placeId }).order('tier'),
  );
export const loadAllPlaceAchievementTiers = (): Promise<PlaceAchievementRow[] | null> =>
  loadRows((supabase) =>
    supabase.from('place_achievements').select('*').match({}).order('place_id').order('tier'),
  );
export const loadPlaceProgress = (player: string): Promise<PlaceProgress[] | null> =>
  loadRows((supabase) => supabase.from('user_place_progress').select('*').match({ user_id: player }));
export const loadEarnedAchievements = (player: string): Promise<{ achievement_id: string }[] | null> =>
  loadRows((supabase) => supabase.from('user_place_achievements').select('*').match({ user_id: player }));
export const loadGlobalTitles = (): Promise<GlobalTitle[] | null> =>
  loadRows((supabase) => supabase.from('global_titles').select('*').match({}).order('sort_order'));
export const loadActionPoints = (): Promise<ActionPointsRow[] | null> =>
  loadRows((supabase) => supabase.from('action_points').select('*').match({}).order('points'));

/** Rejects when the backend cannot be reached. */
export async function recordPlaceAction(
  player: string,
  placeId: string,
  type: PlaceActionType,
): Promise<PlaceActionAnswer> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase.rpc('record_place_action', {
    p_user_id: player,
    p_place_id: placeId,
    p_action_type: type,
  });
  if (error) throw error;
  if (!isRecord(data)) throw new Error('an empty answer');
  return data as PlaceActionAnswer;
}
