import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, hasNativeDriver, radius } from '@/theme';

/** The flap of an envelope with a seal. It is as wide as its parent. */
export const EnvelopeFlap = () => (
  <View style={styles.flap} aria-hidden>
    <Svg width="100%" height={92} viewBox="0 0 340 92" preserveAspectRatio="none">
      <Path d="M14 0L170 66L326 0Z" fill={colors.paperDim} stroke={colors.edge} strokeWidth={1.5} />
    </Svg>
    <Image source={require('../../../assets/images/logo.webp')} style={styles.seal} />
  </View>
);

/** How long `FlyingEnvelope` takes to leave the screen, in milliseconds. */
export const ENVELOPE_ANIMATION_MS = 300;

/** An envelope that flies off the screen when points are sent. */
export function FlyingEnvelope() {
  const isMotionReduced = useReducedMotion();
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: ENVELOPE_ANIMATION_MS,
      easing: Easing.in(Easing.quad),
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -0.8 * height] });
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '8deg'] });
  if (isMotionReduced) return null;
  return (
    <View style={styles.overlay} aria-hidden>
      <Animated.View style={[styles.envelope, { transform: [{ translateY }, { rotate }] }]}>
        <EnvelopeFlap />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  flap: { height: 92 },
  seal: { position: 'absolute', top: 34, alignSelf: 'center', width: 60, height: 60 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    overflow: 'hidden',
  },
  envelope: {
    width: 260,
    height: 170,
    borderWidth: 1,
    borderBottomWidth: 4,
    borderColor: colors.line,
    borderBottomColor: colors.edge,
    borderRadius: radius.chip,
    backgroundColor: colors.paper,
  },
});
