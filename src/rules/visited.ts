export function countVisited(visitedIds: ReadonlySet<number>, sites: readonly number[] = []): number {
  let count = 0;
  for (const site of sites) if (visitedIds.has(site)) count++;
  return count;
}
