import type { NTODetail } from '@/data/siteDetails';
import type { NTOContent } from '@/data/sitePages/types';

export interface SiteTexts {
  detail?: NTODetail;
  content?: NTOContent;
}

/** What is written about a site. The tables hold every site, so they load when the first page opens. */
export async function loadSiteTexts(siteId: number): Promise<SiteTexts> {
  const [{ NTO_DETAILS }, { getNTOContent }] = await Promise.all([
    import('@/data/siteDetails'),
    import('@/data/sitePages'),
  ]);
  return { detail: NTO_DETAILS[siteId], content: getNTOContent(siteId) ?? undefined };
}
