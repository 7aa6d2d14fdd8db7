import { getGroupOfSite, type NTOGroup, getSiteIdsOfGroup } from '@/data/sites/groups';

import type { Progress } from './progress';

/** The complete groups of these sites whose bonus has not been paid. */
export function getUnpaidBonusGroups(
  { visitedIds, claimedGroupBonuses }: Pick<Progress, 'visitedIds' | 'claimedGroupBonuses'>,
  siteIds: Iterable<number>,
): NTOGroup[] {
  const groups = new Set([...siteIds].map(getGroupOfSite));
  return [...groups].filter(
    (group): group is NTOGroup =>
      !!group &&
      !claimedGroupBonuses.has(group.id) &&
      getSiteIdsOfGroup(group).every((id) => visitedIds.has(id)),
  );
}
