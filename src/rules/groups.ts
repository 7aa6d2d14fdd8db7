import { groupOfSite, type NTOGroup, sitesOfGroup } from '@/data/sites/groups';

import type { Progress } from './progress';

/** The complete groups of these sites whose bonus has not been paid. */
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
