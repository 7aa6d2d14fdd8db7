import { router } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Parchment } from '@/components/ui/Parchment';
import { SectionTitle } from '@/components/ui/SectionTitle';
import { XP_REWARDS } from '@/data/levels';
import { usePerformanceMonitor } from '@/services/performance';
import { useLoadedProgress } from '@/stores/player/useLoadedProgress';
import { gateAction } from '@/stores/useAuthGate';
import { colors, column, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { CollectionCarousel } from './CollectionCarousel';
import { FactCard } from './FactCard';
import { HomeBanner } from './HomeBanner';
import { HomeSearch } from './HomeSearch';
import { LevelCard } from './LevelCard';
import { MyMissions } from './MyMissions';
import { NearbySites } from './NearbySites';
import { PlannerCard } from './PlannerCard';
import { RecentRewards } from './RecentRewards';
import { useNearbyPlaces } from './useNearbyPlaces';
import { usePendingMedal } from './usePendingMedal';
import { useVictory } from './useVictory';

/** The first tab: where the traveller stands, what is near, what was won and what comes next. */
export function HomeScreen() {
  usePerformanceMonitor('Home');
  useLoadedProgress();
  const t = useLanguageStore((state) => state.t.home);
  const nearby = useNearbyPlaces();
  usePendingMedal();
  useVictory();

  return (
    <View style={styles.page} testID="home">
      <Parchment />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.scroll}>
        <HomeBanner atSite={(nearby.places[0]?.distanceM ?? Infinity) <= XP_REWARDS.MAX_CHECKIN_DISTANCE} />
        <View style={styles.column}>
          <LevelCard />
          <HomeSearch />
          <View style={styles.inset}>
            <SectionTitle icon="apps" title={t.myCollection} />
          </View>
          <CollectionCarousel />
          <FactCard />
          <PlannerCard onPress={() => gateAction(() => router.push('/trip-planner'))} />
          <View style={styles.inset}>
            <SectionTitle
              icon="near-me"
              title={t.nearYou}
              link={t.seeAll}
              onLink={() => router.push('/nto-map')}
            />
          </View>
          <NearbySites {...nearby} />
          <MyMissions />
          <RecentRewards />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.parchment },
  scroll: { paddingBottom: space.xxl },
  column: { width: '100%', maxWidth: column.wide, alignSelf: 'center' },
  inset: { paddingHorizontal: space.l },
});
