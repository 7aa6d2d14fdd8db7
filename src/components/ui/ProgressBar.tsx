import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, motion } from '@/theme';

type Props = {
  /** From 0 to 1. */
  share: number;
  height?: 6 | 8 | 10;
  color?: string;
  onOak?: boolean;
  /** Milliseconds of a change, and the wait before the first one. */
  duration?: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
};

export function ProgressBar(props: Props) {
  const { share, height = 8, color = colors.gold, onOak, duration = motion.fill, delay = 150, style } = props;
  const full = Math.min(1, Math.max(0, share || 0));
  const [fill] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(fill, {
      toValue: full,
      duration,
      delay,
      easing: motion.ease,
      useNativeDriver: false,
    });
    movement.start();
    return () => movement.stop();
  }, [fill, full, duration, delay]);
  // Gold on paper needs a dark line around it, or it vanishes in the sun.
  const outlined = color === colors.gold && !onOak;
  return (
    <View
      // The figure always stands beside it.
      aria-hidden
      style={[
        {
          height,
          borderRadius: height / 2,
          backgroundColor: onOak ? colors.trackDark : colors.track,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {full > 0 && (
        <Animated.View
          style={[
            { height, minWidth: height, borderRadius: height / 2, backgroundColor: color },
            outlined && styles.outlined,
            { width: fill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ outlined: { borderWidth: 1, borderColor: colors.goldEdge } });
