import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Picture } from '@/components/ui/Picture';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, loopAnimationOptions, withOpacity, hasNativeDriver, radius, space } from '@/theme';

import { getPlaceHeroPortrait } from './getPlaceHeroPortrait';

type Props = {
  /** Distance of the portrait's centre from the top. */
  centerY: number;
  slug: string;
  name: string;
  era: string;
  isLeaving: boolean;
  onPress: () => void;
};

const HALO_SIZE = 280;
const PORTRAIT_SIZE = 200;
const RAY_COLOR = '#F3E3A6';

const RAY_COUNT = 36;

/** SVG path of the triangles between the portrait and the rim of the halo. */
const RAYS = Array.from({ length: RAY_COUNT }, (_, index) => {
  const angle = (index / RAY_COUNT) * 2 * Math.PI;
  const outerRadius = index % 2 ? 124 : 130;
  const point = (radius: number, angleOffset: number) => {
    const x = Math.cos(angle + angleOffset) * radius;
    const y = Math.sin(angle + angleOffset) * radius;
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  };
  return `M${point(104, 0)}L${point(outerRadius, -0.035)}L${point(outerRadius, 0.035)}Z`;
}).join('');

/** The hero's portrait floats in front of a pulsing halo. */
export function FloatingHeroPortrait({ centerY, slug, name, era, isLeaving, onPress }: Props) {
  const isMotionReduced = useReducedMotion();
  const [values] = useState(() => ({
    fade: new Animated.Value(0),
    scale: new Animated.Value(0.3),
    float: new Animated.Value(0),
    glow: new Animated.Value(0.4),
  }));

  useEffect(() => {
    const animateTo = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: hasNativeDriver });
    const animation = isLeaving
      ? animateTo(values.fade, 0, 300)
      : Animated.parallel([
          animateTo(values.fade, 1, 500),
          Animated.spring(values.scale, {
            toValue: 1,
            tension: 40,
            friction: 6,
            useNativeDriver: hasNativeDriver,
          }),
        ]);
    animation.start();
    return () => animation.stop();
  }, [values, slug, isLeaving]);

  useEffect(() => {
    if (isMotionReduced) return;
    const swingBetween = (value: Animated.Value, ends: [number, number], duration: number) =>
      Animated.loop(
        Animated.sequence(
          ends.map((toValue) => Animated.timing(value, { toValue, duration, ...loopAnimationOptions })),
        ),
      );
    const loops = [swingBetween(values.float, [-12, 0], 2000), swingBetween(values.glow, [0.8, 0.4], 1500)];
    loops.forEach((loop) => loop.start());
    return () => loops.forEach((loop) => loop.stop());
  }, [values, isMotionReduced]);

  const scale = { scale: values.scale };
  return (
    <>
      <Animated.View
        style={[styles.halo, { top: centerY - HALO_SIZE / 2, opacity: values.glow, transform: [scale] }]}
        aria-hidden
      >
        <Svg width={HALO_SIZE} height={HALO_SIZE} viewBox="-140 -140 280 280">
          <Circle r={140} fill={colors.gold} />
          <Circle r={134} fill="none" stroke={RAY_COLOR} strokeWidth={2} />
          <Path d={RAYS} fill={RAY_COLOR} />
        </Svg>
      </Animated.View>
      <Animated.View
        style={[
          styles.place,
          {
            top: centerY - PORTRAIT_SIZE / 2,
            opacity: values.fade,
            transform: [{ translateY: values.float }, scale],
          },
        ]}
      >
        <PressableOpacity label={name} onPress={onPress} style={styles.face} testID="hero-portrait">
          <Picture
            source={getPlaceHeroPortrait(slug, 720)}
            fit="contain"
            style={{ width: '100%', height: '100%' }}
          />
        </PressableOpacity>
      </Animated.View>
      <Animated.View
        style={[styles.place, { top: centerY + 128, opacity: values.fade, pointerEvents: 'none' }]}
      >
        <View style={styles.label}>
          <Text variant="title" color={colors.gold} center>
            {name}
          </Text>
          <Text variant="strong" color={colors.cream} center>
            {era}
          </Text>
        </View>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  halo: { position: 'absolute', alignSelf: 'center' },
  place: { position: 'absolute', alignSelf: 'center' },
  face: {
    width: PORTRAIT_SIZE,
    height: PORTRAIT_SIZE,
    borderRadius: PORTRAIT_SIZE / 2,
    borderWidth: 4,
    borderColor: colors.gold,
    backgroundColor: colors.oak,
    overflow: 'hidden',
  },
  label: {
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
    borderRadius: radius.card,
    backgroundColor: withOpacity(colors.ink, 0.82),
  },
});
