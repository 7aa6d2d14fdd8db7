import { backend } from './backend';

/** How many players have visited at least so many places. Null when nobody can say. */
export async function countFinishers(visits: number): Promise<number | null> {
  const players = (await backend()).from('players');
  const { count, error } = await players
    .select('*', { count: 'exact', head: true })
    .gte('total_visits', visits);
  return error ? null : count;
}
