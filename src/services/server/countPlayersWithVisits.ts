import { getBackendClient } from './backend';

/** The number of players with at least this many visits. Null when the request fails. */
export async function countPlayersWithVisits(visits: number): Promise<number | null> {
  const players = (await getBackendClient()).from('players');
  const { count, error } = await players
    .select('*', { count: 'exact', head: true })
    .gte('total_visits', visits);
  return error ? null : count;
}
