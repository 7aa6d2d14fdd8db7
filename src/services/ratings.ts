import { backend } from './backend';

/** What can be rated: a national site, or a place of another kind. */
export type Rated =
  | { table: 'nto_ratings'; column: 'nto_id'; id: number }
  | { table: 'place_ratings'; column: 'place_id'; id: string };

/** The stars that a player has given; 0 without any. */
export async function ownRating({ table, column, id }: Rated, userId: string): Promise<number> {
  const supabase = await backend();
  const { data, error } = await supabase
    .from(table)
    .select('rating')
    .eq(column, id)
    .eq('user_id', userId)
    .maybeSingle<{ rating: number }>();
  if (error) throw error;
  return data?.rating ?? 0;
}

/** A later rating takes the place of the earlier one, with its comment. */
export async function sendRating(
  { table, column, id }: Rated,
  userId: string,
  rating: number,
  comment: string,
): Promise<void> {
  const supabase = await backend();
  const { error } = await supabase.from(table).upsert(
    {
      [column]: id,
      user_id: userId,
      rating,
      comment: comment.trim() || null,
      updated_at: new Date().toISOString(),
    },
    { onConflict: `${column},user_id` },
  );
  if (error) throw error;
}
