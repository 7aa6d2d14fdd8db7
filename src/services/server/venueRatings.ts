import { getBackendClient } from './backend';

/** From 1 to 5 stars by venue id. Partners have the id of their business. */
export type StarsByVenue = Readonly<Record<string, number>>;

export async function loadOwnVenueRatings(userId: string): Promise<StarsByVenue> {
  const supabase = await getBackendClient();
  const { data, error } = await supabase
    .from('restaurant_ratings')
    .select('restaurant_slug, rating')
    .eq('user_id', userId);
  if (error) throw error;
  return Object.fromEntries(data.map((row) => [row.restaurant_slug, row.rating]));
}

export async function saveVenueRatings(userId: string, stars: StarsByVenue): Promise<void> {
  const rows = Object.entries(stars).map(([restaurant_slug, rating]) => ({
    restaurant_slug,
    user_id: userId,
    rating,
    updated_at: new Date().toISOString(),
  }));
  if (!rows.length) return;
  const supabase = await getBackendClient();
  const { error } = await supabase
    .from('restaurant_ratings')
    .upsert(rows, { onConflict: 'restaurant_slug,user_id' });
  if (error) throw error;
}
