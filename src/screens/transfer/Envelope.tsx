import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, nativeDriver, radius } from '@/theme';

/** The flap of a letter with its seal, as wide as whatever it closes. */
export const Flap = () => (
  <View style={styles.flap} aria-hidden>
    <Svg width="100%" height={92} viewBox="0 0 340 92" preserveAspectRatio="none">
      <Path d="M14 0L170 66L326 0Z" fill={colors.paperDim} stroke={colors.edge} strokeWidth={1.5} />
    </Svg>
    <Image source={require('../../../assets/images/logo.webp')} style={styles.seal} />
  </View>
);

/** How long a letter takes to leave the screen. */
export const FLIGHT = 300;

/** The letter is on its way: up and out. */
export function FlyingLetter() {
  const still = useReducedMotion();
  const { height } = useWindowDimensions();
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const flight = Animated.timing(way, {
      toValue: 1,
      duration: FLIGHT,
      easing: Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    flight.start();
    return () => flight.stop();
  }, [way]);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [0, -0.8 * height] });
  const rotate = way.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '8deg'] });
  return still ? null : (
    <View style={styles.sky} aria-hidden>
      <Animated.View style={[styles.letter, { transform: [{ translateY }, { rotate }] }]}>
        <Flap />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  flap: { height: 92 },
  seal: { position: 'absolute', top: 34, alignSelf: 'center', width: 60, height: 60 },
  sky: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    overflow: 'hidden',
  },
  letter: {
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
