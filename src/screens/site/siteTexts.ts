import type { NTODetail } from '@/data/siteDetails';
import { getNTOContent } from '@/data/sitePages';
import type { NTOContent } from '@/data/sitePages/types';

export interface SiteTexts {
  detail?: NTODetail;
  content?: NTOContent;
}

/** What is written about a site. Nothing of it loads before a page opens. */
export async function loadSiteTexts(siteId: number): Promise<SiteTexts> {
  const [{ NTO_DETAILS }, content] = await Promise.all([import('@/data/siteDetails'), getNTOContent(siteId)]);
  return { detail: NTO_DETAILS[siteId], content: content ?? undefined };
}
