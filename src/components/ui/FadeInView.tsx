import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { motion, hasNativeDriver } from '@/theme';

type Props = {
  duration?: number;
  delay?: number;
  /** Also slides up a little while it fades in. */
  slideUp?: boolean;
  style?: StyleProp<ViewStyle>;
  children: React.ReactNode;
};

/** Fades its children in once, when it is mounted. */
export function FadeInView({ duration = motion.swap, delay = 0, slideUp, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(opacity, {
      toValue: 1,
      duration,
      delay,
      easing: motion.ease,
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [opacity, duration, delay]);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [8, 0] });
  return (
    <Animated.View style={[style, { opacity }, slideUp && { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
