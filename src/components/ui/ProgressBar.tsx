import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, motion, hasNativeDriver } from '@/theme';

type Props = {
  /** From 0 to 1. */
  progress: number;
  height?: 6 | 8 | 10;
  color?: string;
  onDark?: boolean;
  /** Of the animation, in milliseconds. */
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
};

export function ProgressBar(props: Props) {
  const { height = 8, color = colors.gold, duration = motion.fill, delay = 150, style } = props;
  const { progress, onDark } = props;
  const filledShare = Math.min(1, Math.max(0, progress || 0));
  // The bar gets its new width at once and is scaled from its old one, because only transforms can run natively.
  const [scaleX] = useState(() => new Animated.Value(0));
  const previousShare = useRef(0);
  useLayoutEffect(() => {
    scaleX.setValue(filledShare && previousShare.current / filledShare);
    previousShare.current = filledShare;
    const animation = Animated.timing(scaleX, {
      toValue: 1,
      duration,
      delay,
      easing: motion.ease,
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [scaleX, filledShare, duration, delay]);
  // Gold on a light background needs a dark border to be seen in sunlight.
  const isOutlined = color === colors.gold && !onDark;
  return (
    <View
      // Screen readers read the number next to the bar.
      aria-hidden
      style={[
        {
          height,
          borderRadius: height / 2,
          backgroundColor: onDark ? colors.trackDark : colors.track,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {filledShare > 0 && (
        <Animated.View
          style={[
            { height, minWidth: height, borderRadius: height / 2, backgroundColor: color },
            isOutlined && styles.outlined,
            { width: `${filledShare * 100}%`, transformOrigin: 'left', transform: [{ scaleX }] },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ outlined: { borderWidth: 1, borderColor: colors.goldEdge } });
