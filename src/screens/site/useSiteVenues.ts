import { useEffect, useState } from 'react';

import type { Venue } from '@/data/venues/types';
import { loadSiteVenues } from '@/services/partnerVenues';

export function useSiteVenues(siteId: number): readonly Venue[] {
  const [venues, setVenues] = useState<readonly Venue[]>([]);
  useEffect(() => {
    let here = true;
    loadSiteVenues(siteId).then(
      (loaded) => here && setVenues(loaded),
      (error: unknown) => console.warn('Venues of site not loaded:', siteId, error),
    );
    return () => {
      here = false;
    };
  }, [siteId]);
  return venues;
}
