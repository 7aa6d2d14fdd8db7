import { entry } from '@/data/entry';
import { REGION_SITE_IDS } from '@/data/regions';

export const getRegionSiteCount = (regionKey: string): number => entry(REGION_SITE_IDS, regionKey)?.size ?? 0;

export function hasVisitedAllInRegion(visitedIds: ReadonlySet<number>, regionKey: string): boolean {
  const sites = entry(REGION_SITE_IDS, regionKey);
  if (!sites?.size) return false;
  for (const site of sites) if (!visitedIds.has(site)) return false;
  return true;
}
