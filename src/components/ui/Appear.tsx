import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { motion, nativeDriver } from '@/theme';

type Props = {
  duration?: number;
  delay?: number;
  /** Comes up a little from below. */
  rise?: boolean;
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
};

/** Fades in once, when it is mounted: the content of a tab, or what arrives after the rest. */
export function Appear({ duration = motion.swap, delay = 0, rise, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(opacity, {
      toValue: 1,
      duration,
      delay,
      easing: motion.ease,
      useNativeDriver: nativeDriver,
    });
    movement.start();
    return () => movement.stop();
  }, [opacity, duration, delay]);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [8, 0] });
  return (
    <Animated.View style={[style, { opacity }, rise && { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
