import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, loopAnimationOptions, withOpacity, radius } from '@/theme';

const FADE_MS = 1500;

/** A pulsing golden frame around a new item that has not been opened yet. */
export function ShiningOverlay() {
  const [opacity] = useState(() => new Animated.Value(1));
  const isFocused = useIsFocused();
  const isStill = useReducedMotion() || !isFocused;
  useEffect(() => {
    if (isStill) return;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: FADE_MS,
        easing: Easing.inOut(Easing.quad),
        ...loopAnimationOptions,
      });
    const animation = Animated.loop(Animated.sequence([fadeTo(0.3), fadeTo(1)]));
    animation.start();
    return () => animation.stop();
  }, [opacity, isStill]);
  return <Animated.View style={[styles.frame, { opacity }]} aria-hidden testID="shining" />;
}

const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderWidth: 2,
    borderColor: colors.newLabel,
    borderRadius: radius.chip,
    backgroundColor: withOpacity(colors.newLabel, 0.08),
  },
});
