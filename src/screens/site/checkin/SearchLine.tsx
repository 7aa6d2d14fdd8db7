import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, column, endless } from '@/theme';

/** Runs under the tabs while the phone looks for satellites. On a mountain that can take a while. */
export function SearchLine({ isOn }: { isOn: boolean }) {
  return <View style={styles.line}>{isOn && <Runner />}</View>;
}

function Runner() {
  const width = Math.min(useWindowDimensions().width, column.wide);
  const still = useReducedMotion();
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (still) return;
    const running = Animated.loop(
      Animated.timing(way, {
        toValue: 1,
        duration: 1400,
        easing: Easing.inOut(Easing.cubic),
        ...endless,
      }),
    );
    running.start();
    return () => running.stop();
  }, [way, still]);
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-width * 0.4, width] });
  return (
    <Animated.View
      accessibilityRole="progressbar"
      testID="looking"
      style={[styles.runner, still ? { width: '100%' } : { width: width * 0.4, transform: [{ translateX }] }]}
    />
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, top: 0, height: 3, overflow: 'hidden' },
  runner: { height: 3, backgroundColor: colors.gold },
});
