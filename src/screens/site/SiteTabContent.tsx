import type { NTOSite } from '@/data/sites';

import { GalleryPanel } from './GalleryPanel';
import { HistoryPanel } from './HistoryPanel';
import { MissionPanel } from './mission/MissionPanel';
import { NearbyPanel } from './NearbyPanel';
import { OverviewPanel } from './overview/OverviewPanel';
import type { SiteTab } from './SiteTabs';
import { TextsLoadError } from './TextsLoadError';
import type { SitePageState } from './useSitePageState';

type Props = { site: NTOSite; tab: SiteTab; state: SitePageState; scrollToEnd: () => void };

export function SiteTabContent({ site, tab, state, scrollToEnd }: Props) {
  const { texts, venues, mission } = state;
  if (tab === 'overview') return <OverviewPanel site={site} state={state} scrollToEnd={scrollToEnd} />;
  if (tab === 'gallery') return <GalleryPanel gallery={state.gallery} onOpen={state.openPhoto} />;
  if (!texts) return <TextsLoadError loading={state.loading} />;
  const { content } = texts;
  switch (tab) {
    case 'history':
      return (
        <HistoryPanel
          siteId={site.id}
          content={content}
          openChapter={state.openChapter}
          onChapter={state.toggleChapter}
        />
      );
    case 'nearby':
      return <NearbyPanel siteId={site.id} content={content} venues={venues} />;
    case 'mission':
      return (
        <MissionPanel
          siteId={site.id}
          content={content}
          mission={mission}
          onShare={() => state.setSharing(true)}
        />
      );
  }
}
