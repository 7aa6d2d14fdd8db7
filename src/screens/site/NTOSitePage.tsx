import { router, useLocalSearchParams } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Appear } from '@/components/ui/Appear';
import { Page } from '@/components/ui/Page';
import { Empty } from '@/components/ui/States';
import { siteById, type NTOSite } from '@/data/sites';
import { usePerformanceMonitor } from '@/services/performance';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { appAlert } from '@/stores/useAlertStore';
import { gateAction } from '@/stores/useAuthGate';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { colors, column, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CheckInButton } from './checkin/CheckInButton';
import { CheckinReveals } from './checkin/CheckinReveals';
import { SearchLine } from './checkin/SearchLine';
import { SiteDialogs } from './SiteDialogs';
import { SiteHeader } from './SiteHeader';
import { SiteHero } from './SiteHero';
import { SitePanel } from './SitePanel';
import { SiteTabs } from './SiteTabs';
import { useCheckin } from './checkin/useCheckin';
import { useIsNear } from './useIsNear';
import { useSitePage } from './useSitePage';
import { useTabs } from './useTabs';

export function NTOSitePage() {
  usePerformanceMonitor('NTOSitePage');
  const { id } = useLocalSearchParams<{ id: string }>();
  const site = siteById(parseInt(id, 10));
  return site ? <SitePage key={site.id} site={site} /> : <NotFound />;
}

function NotFound() {
  const t = useLanguageStore((state) => state.t);
  return (
    <Page title={t.tabs.map} back="back" contentStyle={{ justifyContent: 'center' }}>
      <Empty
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
  const isNear = useIsNear(site, isVisited);
  const state = useSitePage(site);
  const { tab, chooseTab, scrollViewProps, onHeroLayout, viewportHeight, scrollToEnd } = useTabs();
  const { share, myths } = useLanguageStore((store) => store.t);
  const shareVisit = () =>
    isVisited ? state.setSharing(true) : appAlert(share.shareVisit, myths.visitToUnlock);

  return (
    <View style={styles.page} testID="site-page">
      <View style={styles.column}>
        <SiteHeader siteId={site.id} onShare={shareVisit} />
        <SiteTabs
          chosen={tab}
          calling={isCelebrationOver && tab === 'overview' ? 'nearby' : undefined}
          onChoose={chooseTab}
        />
        <View style={{ flex: 1 }}>
          <ScrollView {...scrollViewProps} contentContainerStyle={{ paddingBottom: bottomPadding }}>
            <View onLayout={onHeroLayout}>
              <SiteHero site={site} subtitle={state.subtitle}>
                <CheckInButton
                  state={isVisited ? 'visited' : isNear ? 'near' : 'far'}
                  isLooking={isLocating}
                  onPress={() => gateAction(toggleVisit)}
                />
              </SiteHero>
            </View>
            <Appear key={tab} style={[styles.panel, { minHeight: viewportHeight - bottomPadding }]}>
              <SitePanel site={site} tab={tab} state={state} showEnd={scrollToEnd} />
            </Appear>
          </ScrollView>
          <SearchLine isOn={isLocating} />
        </View>
      </View>
      <CheckinReveals site={site} chain={flow} />
      <SiteDialogs site={site} state={state} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.oak },
  column: { flex: 1, width: '100%', maxWidth: column.wide },
  panel: { paddingHorizontal: space.m, paddingTop: 14 },
});
