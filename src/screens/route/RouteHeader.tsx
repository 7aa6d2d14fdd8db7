import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { EmbroideryStrip } from '@/components/ui/EmbroideryStrip';
import { BackButton } from '@/components/ui/ScreenHeader';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Picture } from '@/components/ui/Picture';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { ROUTE_HEADER_IMAGES } from '@/data/routes/media';
import type { RouteSummary, RouteDetails } from '@/data/routes/types';
import type { routeProgress } from '@/rules/medals';
import { pluralize } from '@/rules/textFormat';
import { cdnImage } from '@/services/media';
import { colors, withOpacity, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The folded header has a line for the name beside the back button. */
const NAME_HEIGHT = 52;

type Props = {
  route: RouteSummary;
  story?: RouteDetails;
  progress: ReturnType<typeof routeProgress>;
  scroll: Animated.Value;
  height: number;
  onHeight: (height: number) => void;
};

/** A header that folds up to the route's name and progress while the page scrolls. */
export function RouteHeader({ route, story, progress, scroll, height, onHeight }: Props) {
  const t = useLanguageStore((state) => state.t);
  const locale = useLanguageStore((state) => state.locale);
  const tc = useTc();
  const { top } = useSafeAreaInsets();
  const [footHeight, setFootHeight] = useState(44);
  const { sites, visited } = progress;
  const stages = story?.stages.length ?? sites;

  const foldDistance = Math.max(1, height - top - NAME_HEIGHT - footHeight);
  const interpolateScroll = (from: number, to: number, outputRange: [number, number]) =>
    scroll.interpolate({ inputRange: [from, to], outputRange, extrapolate: 'clamp' });
  /** Moves a part by `ratio` of the distance that the header folds up. */
  const moveWhileFolding = (ratio: number) => ({
    transform: [{ translateY: interpolateScroll(0, foldDistance, [0, foldDistance * ratio]) }],
  });

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.header, moveWhileFolding(-1)]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, moveWhileFolding(0.6)]}>
        <Picture source={cdnImage(ROUTE_HEADER_IMAGES[route.id]!, 720)} style={styles.picture} />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
      </Animated.View>
      <Animated.View
        style={[
          styles.titles,
          { paddingTop: top + space.s, opacity: interpolateScroll(0, foldDistance * 0.6, [1, 0]) },
        ]}
      >
        <Icon name={route.icon} size={32} color={colors.white} />
        <Text variant="display" color={colors.white} center style={styles.shadow}>
          {tc(route.name)}
        </Text>
        {route.period && (
          <Text variant="heading" color={colors.goldLight} style={styles.shadow}>
            {tc(route.period)}
          </Text>
        )}
        <Text variant="sub" color={colors.white} center style={[styles.shadow, styles.description]}>
          {tc(story?.description)}
        </Text>
        <View style={styles.counts}>
          <Count icon="place" text={`${sites} ${pluralize(t.missions.sitesLabel, sites, locale)}`} />
          <Count icon="timeline" text={`${stages} ${pluralize(t.missions.stagesLabel, stages, locale)}`} />
        </View>
      </Animated.View>
      <Animated.View
        aria-hidden
        style={[
          styles.name,
          { bottom: footHeight, opacity: interpolateScroll(foldDistance * 0.7, foldDistance, [0, 1]) },
        ]}
      >
        <Text variant="name" color={colors.white} numberOfLines={1} center accessibilityRole="none">
          {tc(route.name)}
        </Text>
      </Animated.View>
      <View onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}>
        {visited > 0 && (
          <View style={styles.progress} testID="route-progress">
            <ProgressBar progress={visited / sites} color={colors.greenLight} onDark style={{ flex: 1 }} />
            <Text variant="subStrong" color={colors.white}>
              {`${visited}/${sites} ${t.missions.visitedLabel}`}
            </Text>
          </View>
        )}
        <EmbroideryStrip />
      </View>
      <Animated.View style={[styles.back, { top: top + space.s }, moveWhileFolding(1)]}>
        <BackButton />
      </Animated.View>
    </Animated.View>
  );
}

const Count = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.count}>
    <Icon name={icon} size={18} color={colors.goldLight} />
    <Text variant="subStrong" color={colors.white} style={styles.shadow}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    backgroundColor: colors.trackDark,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%', opacity: 0.85 },
  veil: { backgroundColor: withOpacity(colors.black, 0.45) },
  titles: { alignItems: 'center', paddingHorizontal: 40, paddingBottom: space.m, gap: 2 },
  shadow: {
    textShadowColor: withOpacity(colors.black, 0.7),
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
  // Keeps room for two lines while the description loads.
  description: { marginTop: space.xs, minHeight: 40 },
  counts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: space.xl,
    marginTop: space.s,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  name: { position: 'absolute', left: 60, right: 60, height: NAME_HEIGHT, justifyContent: 'center' },
  progress: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingBottom: 10,
  },
  back: { position: 'absolute', left: space.m },
});
