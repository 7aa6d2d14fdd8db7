import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { motion, nativeDriver } from '@/theme';

type Props = { duration?: number; style?: StyleProp<ViewStyle>; children: React.ReactNode };

/** Fades in once, when it is mounted: the content of a tab, or what arrives after the rest. */
export function Appear({ duration = motion.swap, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(opacity, {
      toValue: 1,
      duration,
      easing: motion.ease,
      useNativeDriver: nativeDriver,
    });
    movement.start();
    return () => movement.stop();
  }, [opacity, duration]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
