import type { LeaderboardRow } from '@/rules/ranking';
import {
  hasShape,
  isBoolean,
  isListOf,
  isNumber,
  isString,
  isUndefinedOr,
  readJson,
  writeJson,
} from '@/services/storage';

import { getBackendClient } from './backend';
import type { Database } from './database.types';

type Player = Database['public']['Views']['players']['Row'];

const TOP_PLAYERS = 50;

const isRow = hasShape<LeaderboardRow>({
  id: isString,
  display_name: isString,
  avatar_url: (value) => value === null || isString(value),
  level: isNumber,
  rank: isNumber,
  points: isNumber,
  visits: isNumber,
  isCurrentUser: isBoolean,
});

/** The ranking that this phone has loaded last, to show until a newer one arrives. */
export const readLastRanking = (): Promise<LeaderboardRow[] | undefined> =>
  readJson('last-ranking', isUndefinedOr(isListOf(isRow)), undefined);

/** The top 50 players. The current player is added at the end when ranked lower. */
export async function loadRanking(player: string | undefined): Promise<LeaderboardRow[]> {
  const rows = await requestRanking(player);
  void writeJson('last-ranking', rows).catch(() => undefined);
  return rows;
}

async function requestRanking(player: string | undefined): Promise<LeaderboardRow[]> {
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
