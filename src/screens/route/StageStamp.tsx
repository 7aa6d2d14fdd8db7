import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import { NTO_STAMP_MAP } from '@/data/sites/media';
import { cdnImage } from '@/services/media';
import { motion, hasNativeDriver } from '@/theme';

import { ROAD_ANIMATION_MS } from './RoadToNextStage';

export const STAMP_SIZE = 58;

/** The stamp of a visited site. A new stamp drops onto the page after the road has grown. */
export function StageStamp({ siteId, isFresh }: { siteId: number; isFresh: boolean }) {
  const [progress] = useState(() => new Animated.Value(isFresh ? 0 : 1));
  useEffect(() => {
    if (!isFresh) return;
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: 260,
      delay: ROAD_ANIMATION_MS,
      easing: motion.ease,
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [progress, isFresh]);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1.8, 1] });
  const stamp = NTO_STAMP_MAP[siteId];
  return (
    stamp && (
      <Animated.View
        testID={`stamp-${siteId}`}
        style={[styles.stamp, { opacity: progress, transform: [{ rotate: '9deg' }, { scale }] }]}
      >
        <Picture source={cdnImage(stamp.image, 160)} fit="contain" style={styles.picture} />
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  stamp: { width: STAMP_SIZE, height: STAMP_SIZE, marginVertical: -6 },
  picture: { width: '100%', height: '100%' },
});
