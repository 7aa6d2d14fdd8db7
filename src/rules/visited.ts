/** How many of these sites have been visited. */
export function countVisited(visitedIds: ReadonlySet<number>, sites: readonly number[] = []): number {
  let count = 0;
  for (const site of sites) if (visitedIds.has(site)) count++;
  return count;
}
