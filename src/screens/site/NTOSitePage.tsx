import { router, useLocalSearchParams } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FadeInView } from '@/components/ui/FadeInView';
import { Page } from '@/components/ui/Page';
import { EmptyState } from '@/components/ui/LoadingAndEmptyState';
import { getSiteById, type NTOSite } from '@/data/sites';
import { usePerformanceMonitor } from '@/services/performance';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { appAlert } from '@/stores/useAlertStore';
import { gateAction } from '@/stores/useAuthGate';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, maxContentWidth, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CheckInButton } from './checkin/CheckInButton';
import { CheckinCelebrations } from './checkin/CheckinCelebrations';
import { LocatingIndicator } from './checkin/LocatingIndicator';
import { SiteDialogs } from './SiteDialogs';
import { SiteHeader } from './SiteHeader';
import { SiteBanner } from './SiteBanner';
import { SiteTabContent } from './SiteTabContent';
import { SiteTabs } from './SiteTabs';
import { useCheckin } from './checkin/useCheckin';
import { useIsNearSite } from './useIsNearSite';
import { useSitePageState } from './useSitePageState';
import { useSiteTabs } from './useSiteTabs';

export function NTOSitePage() {
  usePerformanceMonitor('NTOSitePage');
  const { id } = useLocalSearchParams<{ id: string }>();
  const site = getSiteById(parseInt(id, 10));
  return site ? <SitePage key={site.id} site={site} /> : <NotFound />;
}

function NotFound() {
  const t = useLanguageStore((state) => state.t);
  return (
    <Page title={t.tabs.map} back="back" contentStyle={{ justifyContent: 'center' }}>
      <EmptyState
        icon="wrong-location"
        text={t.nto.notFound}
        action={t.home.seeAll}
        onAction={() => router.replace('/(tabs)/map')}
      />
    </Page>
  );
}

function SitePage({ site }: { site: NTOSite }) {
  useLoadedProgress();
  const bottomPadding = useSafeAreaInsets().bottom + space.xxl;
  const { flow, isLocating, isCelebrationOver, toggleVisit } = useCheckin(site);
  const isVisited = useNTOVisitStore((store) => store.visitedIds.has(site.id));
  const isNear = useIsNearSite(site, isVisited);
  const state = useSitePageState(site);
  const { tab, chooseTab, scrollViewProps, onHeroLayout, viewportHeight, scrollToEnd } = useSiteTabs();
  const { share, myths } = useLanguageStore((store) => store.t);
  const shareVisit = () =>
    isVisited ? state.setSharing(true) : appAlert(share.shareVisit, myths.visitToUnlock);

  return (
    <View style={styles.page} testID="site-page">
      <View style={styles.column}>
        <SiteHeader siteId={site.id} onShare={shareVisit} />
        <SiteTabs
          chosen={tab}
          highlighted={isCelebrationOver && tab === 'overview' ? 'nearby' : undefined}
          onChoose={chooseTab}
        />
        <View style={{ flex: 1 }}>
          <ScrollView {...scrollViewProps} contentContainerStyle={{ paddingBottom: bottomPadding }}>
            <View onLayout={onHeroLayout}>
              <SiteBanner site={site} subtitle={state.subtitle}>
                <CheckInButton
                  state={isVisited ? 'visited' : isNear ? 'near' : 'far'}
                  isLocating={isLocating}
                  onPress={() => gateAction(toggleVisit)}
                />
              </SiteBanner>
            </View>
            <FadeInView key={tab} style={[styles.panel, { minHeight: viewportHeight - bottomPadding }]}>
              <SiteTabContent site={site} tab={tab} state={state} scrollToEnd={scrollToEnd} />
            </FadeInView>
          </ScrollView>
          <LocatingIndicator isOn={isLocating} />
        </View>
      </View>
      <CheckinCelebrations site={site} flow={flow} />
      <SiteDialogs site={site} state={state} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.oak },
  column: { flex: 1, width: '100%', maxWidth: maxContentWidth.wide },
  panel: { paddingHorizontal: space.m, paddingTop: 14 },
});
