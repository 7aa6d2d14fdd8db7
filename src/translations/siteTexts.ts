import type { NTODetail } from '@/data/sites/details';
import { NTO_GALLERY, type SiteGalleryItem } from '@/data/sites/gallery';
import { getNTOContent } from '@/data/sites/pages';
import type { NTOContent } from '@/data/sites/pages/types';
import { withTranslations } from '@/translations/contentTranslations';

export interface SiteTexts {
  detail?: NTODetail;
  content?: NTOContent;
  gallery?: readonly SiteGalleryItem[];
}

/** Loads the long texts of a site. */
export const loadSiteTexts = (siteId: number): Promise<SiteTexts> =>
  withTranslations(`sites/${siteId}`, loadBulgarian(siteId));

async function loadBulgarian(siteId: number): Promise<SiteTexts> {
  const [{ NTO_DETAILS }, content] = await Promise.all([
    import('@/data/sites/details'),
    getNTOContent(siteId),
  ]);
  return {
    detail: NTO_DETAILS[siteId],
    content: content ?? undefined,
    gallery: NTO_GALLERY[siteId],
  };
}
