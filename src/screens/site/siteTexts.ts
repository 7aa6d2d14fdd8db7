import type { NTODetail } from '@/data/sites/details';
import { getNTOContent } from '@/data/sites/pages';
import type { NTOContent } from '@/data/sites/pages/types';

export interface SiteTexts {
  detail?: NTODetail;
  content?: NTOContent;
}

/** What is written about a site. Nothing of it loads before a page opens; without it the page shows the catalogue's. */
export async function loadSiteTexts(siteId: number): Promise<SiteTexts> {
  try {
    const [{ NTO_DETAILS }, content] = await Promise.all([
      import('@/data/sites/details'),
      getNTOContent(siteId),
    ]);
    return { detail: NTO_DETAILS[siteId], content: content ?? undefined };
  } catch (error) {
    console.warn('Texts of site not loaded:', siteId, error);
    return {};
  }
}
