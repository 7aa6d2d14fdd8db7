import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useReducedMotion } from '@/components/ui/useReducedMotion';

import { EffectsCentre, centredStyle } from './effects';
import { Lottie } from './motion/Lottie';
import type { LottieDocument } from './motion/Lottie.types';

export const LIGHT_EFFECT_ANIMATION: LottieDocument = require('../../../assets/light-effect.json');

const STAMP_LIGHT: LottieDocument = require('../../../assets/stamp-light.json');

/** Light and stars behind a hero. The view is larger than the screen, so that its edges cannot be seen. */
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

/** Fills every shape of an animation with one color, given as "#RRGGBB". */
function recolorAnimation(document: LottieDocument, color: string): LottieDocument {
  const rgba = [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16) / 255).concat(1);
  const fill = (item: object) =>
    'ty' in item && item.ty === 'fl' ? { ...item, c: { a: 0, k: rgba } } : item;
  return {
    ...document,
    layers: document.layers.map((layer) => ({
      ...layer,
      shapes: layer.shapes?.map((group) => ({ ...group, it: group.it.map(fill) })),
    })),
  };
}

/** Slow rays of light around a stamp. */
export function StampLight({ color }: { color: string }) {
  const source = useMemo(() => recolorAnimation(STAMP_LIGHT, color), [color]);
  return (
    <EffectsCentre>
      <View style={[centredStyle(1480, 1080), { marginTop: 10 }]}>
        <Lottie source={source} speed={0.6} />
      </View>
    </EffectsCentre>
  );
}

const styles = StyleSheet.create({ light: { position: 'absolute', pointerEvents: 'none' } });
