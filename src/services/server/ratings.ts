import { getBackendClient } from './backend';

/** Sites and other places have separate tables for ratings. */
export type RatedPlace =
  | { table: 'nto_ratings'; column: 'nto_id'; id: number }
  | { table: 'place_ratings'; column: 'place_id'; id: string };

/** From 1 to 5 stars, or 0 without a rating. */
export async function loadOwnRating(rated: RatedPlace, userId: string): Promise<number> {
  const supabase = await getBackendClient();
  const { data, error } = await (
    rated.table === 'nto_ratings'
      ? supabase.from(rated.table).select('rating').eq(rated.column, rated.id)
      : supabase.from(rated.table).select('rating').eq(rated.column, rated.id)
  )
    .eq('user_id', userId)
    .maybeSingle();
  if (error) throw error;
  return data?.rating ?? 0;
}

/** Replaces an earlier rating and its comment. */
export async function saveRating(
  rated: RatedPlace,
  userId: string,
  rating: number,
  comment: string,
): Promise<void> {
  const supabase = await getBackendClient();
  const row = {
    user_id: userId,
    rating,
    comment: comment.trim() || null,
    updated_at: new Date().toISOString(),
  };
  const onConflict = `${rated.column},user_id`;
  const { error } = await (rated.table === 'nto_ratings'
    ? supabase.from(rated.table).upsert({ nto_id: rated.id, ...row }, { onConflict })
    : supabase.from(rated.table).upsert({ place_id: rated.id, ...row }, { onConflict }));
  if (error) throw error;
}

/** The mean is 0 without ratings. */
export async function loadPlaceAverage(placeId: string): Promise<{ mean: number; count: number }> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('place_rating_summary')
    .select('avg_rating, total_ratings')
    .eq('place_id', placeId)
    .maybeSingle();
  if (error) throw error;
  return { mean: Number(data?.avg_rating) || 0, count: Number(data?.total_ratings) || 0 };
}
