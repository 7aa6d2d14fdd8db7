import { useLocalSearchParams } from 'expo-router';
import { lazy, Suspense, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AuthGateModal } from '@/components/account/AuthGateModal';
import { useAuthGate } from '@/components/account/useAuthGate';
import { RatingDialog } from '@/components/rating/RatingDialog';
import { useRating } from '@/components/rating/useRating';
import { Appear } from '@/components/ui/Appear';
import { Text } from '@/components/ui/Text';
import { NTO_GALLERY } from '@/data/siteGallery';
import { siteById, type NTOSite } from '@/data/sites';
import { usePerformanceMonitor } from '@/services/performance';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, column, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { CheckInButton } from './CheckInButton';
import { CheckinReveals } from './CheckinReveals';
import { GalleryPanel } from './GalleryPanel';
import { GalleryViewer } from './GalleryViewer';
import { HistoryPanel } from './HistoryPanel';
import { MissionDialogs } from './MissionDialogs';
import { MissionPanel } from './MissionPanel';
import { NearbyPanel } from './NearbyPanel';
import { OverviewPanel } from './OverviewPanel';
import { SearchLine } from './SearchLine';
import { SiteHeader } from './SiteHeader';
import { SiteHero } from './SiteHero';
import { SiteTabs, type SiteTab } from './SiteTabs';
import { useCheckin } from './useCheckin';
import { useIsNear } from './useIsNear';
import { useMission } from './useMission';
import { usePlaceActions } from './usePlaceActions';
import { useSiteTexts } from './useSiteTexts';
import { useSiteVenues } from './useSiteVenues';

const FacebookShareModal = lazy(() => import('./share/FacebookShareModal'));

/** The page of one national site. */
export default function NTOSitePage() {
  usePerformanceMonitor('NTOSitePage');
  const { id } = useLocalSearchParams<{ id: string }>();
  const site = siteById(parseInt(id, 10));
  return site ? <SitePage key={site.id} site={site} /> : <NotFound />;
}

function NotFound() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Text center color={colors.white} style={{ marginTop: top + 60 }}>
        {useLanguageStore((state) => state.t.nto.notFound)}
      </Text>
    </View>
  );
}

function SitePage({ site }: { site: NTOSite }) {
  const { bottom } = useSafeAreaInsets();
  const { gateAction, gateModalVisible, closeGateModal } = useAuthGate();
  const { chain, isLooking, press } = useCheckin(site);
  const isVisited = useNTOVisitStore((state) => state.visitedIds.has(site.id));
  const isNear = useIsNear(site, isVisited);
  const texts = useSiteTexts(site.id);
  const [tab, setTab] = useState<SiteTab>('overview');
  const [isGroupOpen, setGroupOpen] = useState(false);
  const [isMapOpen, setMapOpen] = useState(false);
  const rating = useRating({ table: 'nto_ratings', column: 'nto_id', id: site.id });
  const tc = useTc();
  const [openChapter, setOpenChapter] = useState<number | null>(0);
  const [photo, setPhoto] = useState<number | null>(null);
  const venues = useSiteVenues(site.id);
  const record = usePlaceActions(site.id);
  const mission = useMission(site, () => void record('answer_quiz'));
  const [isSharing, setSharing] = useState(false);
  const gallery = NTO_GALLERY[site.id];

  const openPhoto = (index: number) => {
    setPhoto(index);
    void record('view_photos');
  };
  const toggleChapter = (index: number) => {
    const opens = index !== openChapter;
    setOpenChapter(opens ? index : null);
    if (opens) void record('read_story');
  };

  useEffect(() => {
    const { isLoaded, load } = useNTOVisitStore.getState();
    if (!isLoaded) void load();
  }, []);

  return (
    <View style={styles.page} testID="site-page">
      <View style={styles.column}>
        <SiteHeader siteId={site.id} />
        <SiteTabs chosen={tab} onChoose={setTab} />
        <View style={{ flex: 1 }}>
          <ScrollView contentContainerStyle={{ paddingBottom: bottom + space.xxl }}>
            <SiteHero site={site} subtitle={texts?.content?.heroSubtitle}>
              <CheckInButton
                state={isVisited ? 'visited' : isNear ? 'near' : 'far'}
                onPress={() => gateAction(press)}
              />
            </SiteHero>
            <Appear key={tab} style={styles.panel}>
              {tab === 'overview' && (
                <OverviewPanel
                  site={site}
                  texts={texts}
                  isGroupOpen={isGroupOpen}
                  onToggleGroup={() => setGroupOpen(!isGroupOpen)}
                  isMapOpen={isMapOpen}
                  onToggleMap={() => setMapOpen(!isMapOpen)}
                  rating={rating}
                />
              )}
              {tab === 'gallery' && <GalleryPanel siteId={site.id} onOpen={openPhoto} />}
              {tab === 'history' && texts && (
                <HistoryPanel
                  siteId={site.id}
                  content={texts.content}
                  openChapter={openChapter}
                  onChapter={toggleChapter}
                />
              )}
              {tab === 'nearby' && texts && (
                <NearbyPanel siteId={site.id} content={texts.content} venues={venues} />
              )}
              {tab === 'mission' && texts && (
                <MissionPanel
                  siteId={site.id}
                  content={texts.content}
                  mission={mission}
                  onShare={() => setSharing(true)}
                />
              )}
            </Appear>
          </ScrollView>
          <SearchLine isOn={isLooking} />
        </View>
      </View>
      <CheckinReveals site={site} chain={chain} />
      {photo !== null && gallery && (
        <GalleryViewer gallery={gallery} index={photo} onIndex={setPhoto} onClose={() => setPhoto(null)} />
      )}
      <MissionDialogs siteId={site.id} mission={texts?.content?.mission} state={mission} />
      {isSharing && (
        <Suspense>
          <FacebookShareModal site={site} onClose={() => setSharing(false)} />
        </Suspense>
      )}
      <RatingDialog rating={rating} name={tc(site.name)} />
      <AuthGateModal visible={gateModalVisible} onClose={closeGateModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.oak },
  column: { flex: 1, width: '100%', maxWidth: column.wide },
  panel: { paddingHorizontal: space.m, paddingTop: 14 },
});
