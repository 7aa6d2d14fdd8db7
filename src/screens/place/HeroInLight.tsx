import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Picture } from '@/components/ui/Picture';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, endless, fade, nativeDriver, radius, space } from '@/theme';

import { portrait } from './portrait';

type Props = {
  /** Points from the top. */
  middle: number;
  slug: string;
  name: string;
  era: string;
  isLeaving: boolean;
  onPress: () => void;
};

const [HALO, FACE] = [280, 200];
const SHINE = '#F3E3A6';

/** Wedges between portrait and rim, as on an icon. */
const CUTS = Array.from({ length: 36 }, (_, i) => {
  const turn = (i / 36) * 2 * Math.PI;
  const end = i % 2 ? 124 : 130;
  const at = (radius: number, side: number) =>
    `${(Math.cos(turn + side) * radius).toFixed(1)} ${(Math.sin(turn + side) * radius).toFixed(1)}`;
  return `M${at(104, 0)}L${at(end, -0.035)}L${at(end, 0.035)}Z`;
}).join('');

/** The portrait hovers in front of a halo that breathes. */
export function HeroInLight({ middle, slug, name, era, isLeaving, onPress }: Props) {
  const still = useReducedMotion();
  const [values] = useState(() => ({
    fade: new Animated.Value(0),
    scale: new Animated.Value(0.3),
    float: new Animated.Value(0),
    glow: new Animated.Value(0.4),
  }));

  useEffect(() => {
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
    const movement = isLeaving
      ? to(values.fade, 0, 300)
      : Animated.parallel([
          to(values.fade, 1, 500),
          Animated.spring(values.scale, {
            toValue: 1,
            tension: 40,
            friction: 6,
            useNativeDriver: nativeDriver,
          }),
        ]);
    movement.start();
    return () => movement.stop();
  }, [values, slug, isLeaving]);

  useEffect(() => {
    if (still) return;
    const swing = (value: Animated.Value, ends: [number, number], duration: number) =>
      Animated.loop(
        Animated.sequence(ends.map((toValue) => Animated.timing(value, { toValue, duration, ...endless }))),
      );
    const loops = [swing(values.float, [-12, 0], 2000), swing(values.glow, [0.8, 0.4], 1500)];
    loops.forEach((loop) => loop.start());
    return () => loops.forEach((loop) => loop.stop());
  }, [values, still]);

  const scale = { scale: values.scale };
  return (
    <>
      <Animated.View
        style={[styles.halo, { top: middle - HALO / 2, opacity: values.glow, transform: [scale] }]}
        aria-hidden
      >
        <Svg width={HALO} height={HALO} viewBox="-140 -140 280 280">
          <Circle r={140} fill={colors.gold} />
          <Circle r={134} fill="none" stroke={SHINE} strokeWidth={2} />
          <Path d={CUTS} fill={SHINE} />
        </Svg>
      </Animated.View>
      <Animated.View
        style={[
          styles.place,
          {
            top: middle - FACE / 2,
            opacity: values.fade,
            transform: [{ translateY: values.float }, scale],
          },
        ]}
      >
        <Press label={name} onPress={onPress} style={styles.face} testID="hero-portrait">
          <Picture source={portrait(slug, 720)} fit="contain" style={{ width: '100%', height: '100%' }} />
        </Press>
      </Animated.View>
      <Animated.View
        style={[styles.place, { top: middle + 128, opacity: values.fade, pointerEvents: 'none' }]}
      >
        <View style={styles.label}>
          <Text kind="title" color={colors.gold} center>
            {name}
          </Text>
          <Text kind="strong" color={colors.cream} center>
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
    width: FACE,
    height: FACE,
    borderRadius: FACE / 2,
    borderWidth: 4,
    borderColor: colors.gold,
    backgroundColor: colors.oak,
    overflow: 'hidden',
  },
  label: {
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
    borderRadius: radius.card,
    backgroundColor: fade(colors.ink, 0.82),
  },
});
