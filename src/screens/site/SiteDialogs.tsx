import { lazy, Suspense } from 'react';

import { RatingDialog } from '@/components/rating/RatingDialog';
import type { NTOSite } from '@/data/sites';
import { useTc } from '@/translations/useTc';

import { GalleryViewer } from './GalleryViewer';
import { MissionDialogs } from './mission/MissionDialogs';
import type { SitePageState } from './useSitePageState';

const FacebookShareModal = lazy(() => import('./share/FacebookShareModal'));

/** The modals that the tabs of the page open. */
export function SiteDialogs({ site, state }: { site: NTOSite; state: SitePageState }) {
  const tc = useTc();
  const { texts, gallery, photo, setPhoto, mission, isSharing, setSharing, shareChoices, rating } = state;
  return (
    <>
      {photo !== null && gallery && (
        <GalleryViewer gallery={gallery} index={photo} onIndex={setPhoto} onClose={() => setPhoto(null)} />
      )}
      <MissionDialogs siteId={site.id} mission={texts?.content?.mission} state={mission} />
      {isSharing && (
        <Suspense>
          <FacebookShareModal site={site} choices={shareChoices} onClose={() => setSharing(false)} />
        </Suspense>
      )}
      <RatingDialog rating={rating} name={tc(site.name)} />
    </>
  );
}
