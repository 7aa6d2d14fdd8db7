import type { LeaderboardRow } from '@/rules/ranking';

import { getBackendClient } from './backend';
import type { Database } from './database.types';

type Player = Database['public']['Views']['players']['Row'];

const TOP_PLAYERS = 50;

/** The top 50 players. The current player is added at the end when ranked lower. */
export async function loadRanking(player: string | undefined): Promise<LeaderboardRow[]> {
  const supabase = await getBackendClient();
  const queryRankedPlayers = () => supabase.from('players').select('*').gt('xp', 0);

  const { data, error } = await queryRankedPlayers()
    .order('xp', { ascending: false })
    .order('id')
    .limit(TOP_PLAYERS);
  if (error) throw new Error(error.message);
  const rows = data.map((row, index) => toRow(row, index + 1, player));
  if (!player || rows.some((row) => row.isCurrentUser)) return rows;

  const [own, rank] = await Promise.all([
    queryRankedPlayers().eq('id', player).maybeSingle(),
    supabase.rpc('player_rank', { p_user_id: player }),
  ]);
  // Without a rank the player's row cannot be shown.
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
