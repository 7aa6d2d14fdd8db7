import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, withOpacity, motion, hasNativeDriver } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The coordinates below are for this size. The compass is then scaled to the window. */
const DRAWING_SIZE = 330;
const CENTRE = DRAWING_SIZE / 2;
const PETAL_LENGTH = 112;
const PETAL_SHADE = '#6E1A16';
const HIGHLIGHTED_PETAL = '#FFE9A0';

/** A point by its distance from the centre and its angle clockwise from north. */
const getPoint = (radius: number, degrees: number): [number, number] => [
  CENTRE + radius * Math.sin((degrees * Math.PI) / 180),
  CENTRE - radius * Math.cos((degrees * Math.PI) / 180),
];
const getPathPoint = (radius: number, degrees: number) =>
  getPoint(radius, degrees)
    .map((coordinate) => coordinate.toFixed(1))
    .join(' ');

const DIRECTIONS = Array.from({ length: 8 }, (_, index) => index);
/** One tick every 5 degrees. */
const TICKS = Array.from({ length: 72 }, (_, index) => index);

/** A compass rose with eight petals. The petal in the direction of the goal is highlighted. North is always at the top. */
export function Compass({ wind }: { wind: number }) {
  const winds = useLanguageStore((state) => state.t.ar.winds).split(' ');
  const size = Math.min(DRAWING_SIZE, useWindowDimensions().height * 0.42);
  const scale = size / DRAWING_SIZE;
  const still = useReducedMotion();
  const [rotation] = useState(() => new Animated.Value(0));
  const [highlightOpacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animateTo1 = (value: Animated.Value, duration: number) =>
      Animated.timing(value, {
        toValue: 1,
        duration: still ? 0 : duration,
        easing: motion.ease,
        useNativeDriver: hasNativeDriver,
      });
    const animation = Animated.sequence([
      animateTo1(rotation, motion.fill),
      animateTo1(highlightOpacity, motion.appear),
    ]);
    animation.start();
    return () => animation.stop();
  }, [rotation, highlightOpacity, still]);
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ['-45deg', '0deg'] });
  return (
    <View style={{ width: size, height: size }} accessibilityRole="image" accessibilityLabel={winds[wind]}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={size} height={size} viewBox={`0 0 ${DRAWING_SIZE} ${DRAWING_SIZE}`}>
          <Circle cx={CENTRE} cy={CENTRE} r={128} fill={colors.ink} stroke={colors.gold} strokeWidth={2} />
          <Circle
            cx={CENTRE}
            cy={CENTRE}
            r={122}
            fill="none"
            stroke={withOpacity(colors.gold, 0.4)}
            strokeWidth={1}
          />
          {TICKS.map((tick) => {
            const isMainDirection = tick % 9 === 0;
            const [x1, y1] = getPoint(128, tick * 5);
            const [x2, y2] = getPoint(isMainDirection ? 138 : 133, tick * 5);
            return (
              <Line
                key={tick}
                {...{ x1, y1, x2, y2 }}
                stroke={withOpacity(colors.gold, 0.7)}
                strokeWidth={1.5}
              />
            );
          })}
          {DIRECTIONS.map((direction) => (
            <Petal
              key={direction}
              degrees={direction * 45}
              length={PETAL_LENGTH}
              light={colors.madder}
              dark={PETAL_SHADE}
            />
          ))}
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: highlightOpacity }]}>
        <Svg width={size} height={size} viewBox={`0 0 ${DRAWING_SIZE} ${DRAWING_SIZE}`}>
          <Petal
            degrees={wind * 45}
            length={PETAL_LENGTH + 10}
            light={HIGHLIGHTED_PETAL}
            dark={colors.gold}
          />
        </Svg>
      </Animated.View>
      <View style={[StyleSheet.absoluteFill, styles.centre]}>
        <View style={[styles.hub, { transform: [{ scale }] }]}>
          <Icon name="explore" size={32} color={colors.goldLight} />
        </View>
      </View>
      {winds.map((name, index) => {
        const [x, y] = getPoint(150, index * 45);
        const isGoal = index === wind;
        return (
          <View
            key={name}
            style={[styles.direction, { left: x * scale - 18, top: y * scale - 18 }, isGoal && styles.goal]}
          >
            <Text variant="name" fixedFontSize color={isGoal ? colors.ink : colors.cream2}>
              {name}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

type PetalProps = { degrees: number; length: number; light: string; dark: string };

const Petal = ({ degrees, length, light, dark }: PetalProps) => (
  <>
    <Path
      d={`M${getPathPoint(0, 0)}L${getPathPoint(PETAL_LENGTH * 0.54, degrees - 22.5)}L${getPathPoint(length, degrees)}Z`}
      fill={light}
    />
    <Path
      d={`M${getPathPoint(0, 0)}L${getPathPoint(length, degrees)}L${getPathPoint(PETAL_LENGTH * 0.54, degrees + 22.5)}Z`}
      fill={dark}
    />
  </>
);

const styles = StyleSheet.create({
  centre: { alignItems: 'center', justifyContent: 'center' },
  hub: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.gold,
    borderRadius: 26,
    backgroundColor: colors.oak,
  },
  direction: {
    position: 'absolute',
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  goal: { backgroundColor: colors.gold, boxShadow: `0 0 20px ${withOpacity(colors.newLabel, 0.75)}` },
});
