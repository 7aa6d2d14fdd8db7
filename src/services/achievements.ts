import { backend } from './backend';
import { isRecord } from './storage';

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

export const loadLadder = (placeId: string) =>
  rows<PlaceAchievementRow>('place_achievements', { place_id: placeId }, 'tier');
export const loadLadders = () => rows<PlaceAchievementRow>('place_achievements', {}, 'place_id', 'tier');
export const loadPlaceProgress = (player: string) =>
  rows<PlaceProgress>('user_place_progress', { user_id: player });
export const loadEarned = (player: string) =>
  rows<{ achievement_id: string }>('user_place_achievements', { user_id: player });
export const loadTitles = () => rows<GlobalTitle>('global_titles', {}, 'sort_order');
export const loadActionPoints = () => rows<ActionPoints>('action_points', {}, 'points');

/** Tells the backend what a player did at a place. Rejects when it could not be told. */
export async function recordPlaceAction(
  player: string,
  placeId: string,
  type: PlaceActionType,
): Promise<PlaceActionAnswer> {
  const supabase = await backend();
  const { data, error } = await supabase.rpc('record_place_action', {
    p_user_id: player,
    p_place_id: placeId,
    p_action_type: type,
  });
  if (error) throw error;
  if (!isRecord(data)) throw new Error('an empty answer');
  return data as PlaceActionAnswer;
}
