import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MythTile } from '@/components/myths/MythTile';
import { MYTH_COLORS } from '@/components/myths/mythColors';
import { Picture } from '@/components/ui/Picture';
import { TileGrid } from '@/components/ui/TileGrid';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import { MYTHS_BACKGROUND } from '@/data/myths/media';
import { cdnImage } from '@/services/media';
import { usePerformanceMonitor } from '@/services/performance';
import { useLoadedProgress } from '@/stores/progress/useLoadedProgress';
import { useMythStore } from '@/stores/useMythStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

import { showHowToUnlock } from './showHowToUnlock';
import { MythsFooter, MythsHeader } from './MythsHeader';
import { type MythKind, type MythTileItem, useMythTiles } from './useMythTiles';

/** The legendary places, magic items and creatures of Bulgaria. */
export function MythsScreen() {
  usePerformanceMonitor('Myths');
  useLoadedProgress();
  useDiscoverVisitedMyths();
  useEffect(() => {
    void useMythStore.getState().fetchAll();
  }, []);
  const { top } = useSafeAreaInsets();
  const [kind, setKind] = useState<MythKind>('place');
  return (
    <View style={[styles.page, { paddingTop: top }]} testID="myths">
      <BackgroundPicture />
      <TileGrid
        sections={useMythTiles(kind)}
        getKey={getSlug}
        renderTile={renderTile}
        header={<MythsHeader kind={kind} onChoose={setKind} />}
        footer={<MythsFooter />}
        dark
        testID="myth-list"
      />
    </View>
  );
}

/** Also discovers the myths of sites that were visited on another phone, or before the app had myths. */
function useDiscoverVisitedMyths() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  useEffect(() => {
    void useMythStore.getState().syncVisitedPlaces(visitedIds);
  }, [visitedIds]);
}

const getSlug = ({ slug }: MythTileItem) => slug;

const renderTile = ({ kind, slug, ...tile }: MythTileItem) => (
  <MythTile
    {...tile}
    onPress={() => (tile.isFound ? router.push(`/myth/${kind}/${slug}`) : showHowToUnlock(kind, slug))}
    testID={`${kind}-${slug}`}
  />
);

/** Where the background picture has its moon, as a share of its height. */
const PICTURE_MOON_POSITION = 0.36;
/** At this height the progress card hides the moon of the picture: the header draws its own. */
const HIDDEN_MOON_TOP = 262;

function BackgroundPicture() {
  const { width, height } = useWindowDimensions();
  // Large text reaches over the moon of the picture.
  const isDimmed = useIsLargeText();
  const pictureHeight = Math.max(width * 1.9, height * 1.05);
  const top = Math.min(0, HIDDEN_MOON_TOP - PICTURE_MOON_POSITION * pictureHeight);
  return (
    <Picture
      source={cdnImage(MYTHS_BACKGROUND)}
      style={[styles.background, { height: pictureHeight, top }, isDimmed && { opacity: 0.3 }]}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: MYTH_COLORS.ground, overflow: 'hidden' },
  background: { position: 'absolute', left: 0, width: '100%' },
});
