import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MythTile } from '@/components/myths/MythTile';
import { NIGHT } from '@/components/myths/night';
import { Picture } from '@/components/ui/Picture';
import { TileGrid } from '@/components/ui/TileGrid';
import { useLargeType } from '@/components/ui/useLargeType';
import { MYTHS_BACKGROUND } from '@/data/myths/media';
import { cdnImage } from '@/services/media';
import { usePerformanceMonitor } from '@/services/performance';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { useMythStore } from '@/stores/useMythStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { showHowToUnlock } from './lockAlert';
import { MythsFoot, MythsHead } from './MythsHead';
import { type MythKind, type Tile, useMythTiles } from './useMythTiles';

/** The other map of the country: what people tell about its places, who lives there, and what they left behind. */
export function MythsScreen() {
  usePerformanceMonitor('Myths');
  useLoadedProgress();
  useDiscoveries();
  useEffect(() => {
    void useMythStore.getState().fetchAll();
  }, []);
  const { top } = useSafeAreaInsets();
  const [kind, setKind] = useState<MythKind>('place');
  return (
    <View style={[styles.page, { paddingTop: top }]} testID="myths">
      <Sky />
      <TileGrid
        sections={useMythTiles(kind)}
        keyOf={slugOf}
        renderTile={renderTile}
        head={<MythsHead kind={kind} onChoose={setKind} />}
        foot={<MythsFoot />}
        dark
        testID="myth-list"
      />
    </View>
  );
}

/** Visits made before the myths were there, or on another phone, reveal what lives at their sites. */
function useDiscoveries() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  useEffect(() => {
    void useMythStore.getState().syncVisitedPlaces(visitedIds);
  }, [visitedIds]);
}

const slugOf = ({ slug }: Tile) => slug;

const renderTile = ({ kind, slug, ...tile }: Tile) => (
  <MythTile
    {...tile}
    onPress={() => (tile.isFound ? router.push(`/myth/${kind}/${slug}`) : showHowToUnlock(kind, slug))}
    testID={`${kind}-${slug}`}
  />
);

/** The painted sky has a moon of its own, at 36 % of its height: that one stays behind the progress card. */
function Sky() {
  const { width, height } = useWindowDimensions();
  // In large type there are words before it.
  const isVeiled = useLargeType();
  const sky = Math.max(width * 1.9, height * 1.05);
  return (
    <Picture
      source={cdnImage(MYTHS_BACKGROUND)}
      style={[styles.sky, { height: sky, top: Math.min(0, 262 - 0.36 * sky) }, isVeiled && { opacity: 0.3 }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: NIGHT.ground, overflow: 'hidden' },
  sky: { position: 'absolute', left: 0, width: '100%' },
});
