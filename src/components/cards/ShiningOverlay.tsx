import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, endless, fade, radius } from '@/theme';

const HALF = 1500;

/** A golden frame that breathes, over what was won and not looked at yet. */
export function ShiningOverlay() {
  const [light] = useState(() => new Animated.Value(1));
  const isFocused = useIsFocused();
  const stands = useReducedMotion() || !isFocused;
  useEffect(() => {
    if (stands) return;
    const towards = (toValue: number) =>
      Animated.timing(light, { toValue, duration: HALF, easing: Easing.inOut(Easing.quad), ...endless });
    const breathing = Animated.loop(Animated.sequence([towards(0.3), towards(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [light, stands]);
  return <Animated.View style={[styles.frame, { opacity: light }]} aria-hidden testID="shining" />;
}

const styles = StyleSheet.create({
  frame: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    borderWidth: 2,
    borderColor: colors.fresh,
    borderRadius: radius.chip,
    backgroundColor: fade(colors.fresh, 0.08),
  },
});
