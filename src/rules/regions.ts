import { getOwnEntry } from '@/data/getOwnEntry';
import { REGION_SITE_IDS } from '@/data/regions';

export const getRegionSiteCount = (regionKey: string): number =>
  getOwnEntry(REGION_SITE_IDS, regionKey)?.size ?? 0;

export function hasVisitedAllInRegion(visitedIds: ReadonlySet<number>, regionKey: string): boolean {
  const sites = getOwnEntry(REGION_SITE_IDS, regionKey);
  if (!sites?.size) return false;
  for (const site of sites) if (!visitedIds.has(site)) return false;
  return true;
}

/** The data spell one region in two ways: "В. Търново" and "Велико Търново". */
export const spellOutRegion = (region: string): string => region.replace('В. ', 'Велико ');
