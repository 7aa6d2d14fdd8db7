import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useReducedMotion } from '@/components/ui/useReducedMotion';

import { Lottie } from './Lottie';
import type { LottieDocument } from './Lottie.types';

export const LIGHT_EFFECT_ANIMATION: LottieDocument = require('../../../assets/light-effect.json');

/** Light and stars behind a hero, far beyond the edges of the screen. */
export function LightEffect() {
  const { width, height } = useWindowDimensions();
  if (useReducedMotion()) return null;
  return (
    <View
      style={[styles.light, { left: -width, top: -height, width: 3 * width, height: 3 * height }]}
      aria-hidden
    >
      <Lottie source={LIGHT_EFFECT_ANIMATION} speed={0.5} />
    </View>
  );
}

// Dim enough for the words above it.
const styles = StyleSheet.create({ light: { position: 'absolute', pointerEvents: 'none', opacity: 0.45 } });
