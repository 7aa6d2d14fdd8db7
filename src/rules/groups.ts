import { groupOfSite, type NTOGroup, sitesOfGroup } from '@/data/sites/groups';

import type { Progress } from './progress';

/** The groups of these sites that are complete and whose bonus is still to be paid. */
export function unpaidGroups(
  { visitedIds, claimedGroupBonuses }: Pick<Progress, 'visitedIds' | 'claimedGroupBonuses'>,
  siteIds: Iterable<number>,
): NTOGroup[] {
  const groups = new Set([...siteIds].map(groupOfSite));
  return [...groups].filter(
    (group): group is NTOGroup =>
      !!group && !claimedGroupBonuses.has(group.id) && sitesOfGroup(group).every((id) => visitedIds.has(id)),
  );
}
