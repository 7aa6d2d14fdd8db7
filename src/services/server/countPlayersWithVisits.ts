import { backend } from './backend';

/** The number of players with at least this many visits. Null when the request fails. */
export async function countPlayersWithVisits(visits: number): Promise<number | null> {
  const players = (await backend()).from('players');
  const { count, error } = await players
    .select('*', { count: 'exact', head: true })
    .gte('total_visits', visits);
  return error ? null : count;
}
