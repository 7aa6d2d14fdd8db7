import type { LeaderboardRow } from '@/rules/ranking';

import { backend } from './backend';
import type { Database } from './database.types';

type Player = Database['public']['Views']['players']['Row'];

const BEST = 50;

/** The first fifty, and after them the player's own place, if it lies further down. */
export async function loadRanking(player: string | undefined): Promise<LeaderboardRow[]> {
  const supabase = await backend();
  const ranked = () => supabase.from('players').select('*').gt('xp', 0);

  const { data, error } = await ranked().order('xp', { ascending: false }).order('id').limit(BEST);
  if (error) throw new Error(error.message);
  const rows = data.map((row, index) => toRow(row, index + 1, player));
  if (!player || rows.some((row) => row.isCurrentUser)) return rows;

  const [own, rank] = await Promise.all([
    ranked().eq('id', player).maybeSingle(),
    supabase.rpc('player_rank', { p_user_id: player }),
  ]);
  // Without a rank nobody can say where the row belongs.
  return own.data && rank.data ? [...rows, toRow(own.data, rank.data, player)] : rows;
}

const toRow = (row: Player, rank: number, player: string | undefined): LeaderboardRow => ({
  id: row.id ?? '',
  display_name: row.display_name ?? '',
  avatar_url: row.avatar_url,
  level: row.level ?? 1,
  rank,
  points: row.xp ?? 0,
  visits: row.total_visits ?? 0,
  isCurrentUser: row.id === player,
});
