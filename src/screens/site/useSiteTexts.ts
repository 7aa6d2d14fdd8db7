import { useEffect, useState } from 'react';

import { loadSiteTexts, type SiteTexts } from './siteTexts';

/** Undefined while they load. Without them the page shows what the catalogue knows. */
export function useSiteTexts(siteId: number): SiteTexts | undefined {
  const [texts, setTexts] = useState<SiteTexts>();
  useEffect(() => {
    let here = true;
    loadSiteTexts(siteId)
      .catch((error: unknown) => {
        console.warn('Texts of site not loaded:', siteId, error);
        return {};
      })
      .then((loaded) => here && setTexts(loaded));
    return () => {
      here = false;
    };
  }, [siteId]);
  return texts;
}
