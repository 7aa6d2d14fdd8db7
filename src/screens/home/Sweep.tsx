import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { endless } from '@/theme';

/** Crosses a card from left to right every few seconds. */
export function Sweep({ still, children }: PropsWithChildren<{ still: boolean }>) {
  const [sweep] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (still) return;
    const going = Animated.loop(
      Animated.timing(sweep, {
        toValue: 1,
        delay: 2000,
        duration: 1200,
        easing: Easing.inOut(Easing.ease),
        ...endless,
      }),
    );
    going.start();
    return () => going.stop();
  }, [sweep, still]);
  const translateX = sweep.interpolate({ inputRange: [0, 1], outputRange: [-80, 160] });
  const opacity = sweep.interpolate({ inputRange: [0, 0.15, 0.85, 1], outputRange: [0, 1, 1, 0] });
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { opacity, transform: [{ translateX }, { rotate: '15deg' }] }]}
    >
      {children}
    </Animated.View>
  );
}
