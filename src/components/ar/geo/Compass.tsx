import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useReducedMotion } from '@/components/ui/useReducedMotion';
import { colors, fade, motion, nativeDriver } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** The compass is drawn on a square of this side and scaled to what the phone has room for. */
const SIDE = 330;
const MIDDLE = SIDE / 2;
const PETAL = 112;
/** The dark half of a petal, and the light half of the one that burns. */
const SHADE = '#6E1A16';
const FIRE = '#FFE9A0';

const place = (radius: number, degrees: number): [number, number] => [
  MIDDLE + radius * Math.sin((degrees * Math.PI) / 180),
  MIDDLE - radius * Math.cos((degrees * Math.PI) / 180),
];
const at = (radius: number, degrees: number) =>
  place(radius, degrees)
    .map((part) => part.toFixed(1))
    .join(' ');

const EIGHT = Array.from({ length: 8 }, (_, index) => index);
const MARKS = Array.from({ length: 72 }, (_, index) => index);

/** The star of the app as a wind rose, and the petal towards the goal has caught fire. North is up. */
export function Compass({ wind }: { wind: number }) {
  const winds = useLanguageStore((state) => state.t.ar.winds).split(' ');
  const side = Math.min(SIDE, useWindowDimensions().height * 0.42);
  const scale = side / SIDE;
  const still = useReducedMotion();
  const [turn] = useState(() => new Animated.Value(0));
  const [fire] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to1 = (value: Animated.Value, duration: number) =>
      Animated.timing(value, {
        toValue: 1,
        duration: still ? 0 : duration,
        easing: motion.ease,
        useNativeDriver: nativeDriver,
      });
    const opening = Animated.sequence([to1(turn, motion.fill), to1(fire, motion.appear)]);
    opening.start();
    return () => opening.stop();
  }, [turn, fire, still]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['-45deg', '0deg'] });
  return (
    <View style={{ width: side, height: side }} accessibilityRole="image" accessibilityLabel={winds[wind]}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Svg width={side} height={side} viewBox={`0 0 ${SIDE} ${SIDE}`}>
          <Circle cx={MIDDLE} cy={MIDDLE} r={128} fill={colors.ink} stroke={colors.gold} strokeWidth={2} />
          <Circle
            cx={MIDDLE}
            cy={MIDDLE}
            r={122}
            fill="none"
            stroke={fade(colors.gold, 0.4)}
            strokeWidth={1}
          />
          {MARKS.map((mark) => {
            const [[x1, y1], [x2, y2]] = [place(128, mark * 5), place(mark % 9 ? 133 : 138, mark * 5)];
            return (
              <Line key={mark} {...{ x1, y1, x2, y2 }} stroke={fade(colors.gold, 0.7)} strokeWidth={1.5} />
            );
          })}
          {EIGHT.map((petal) => (
            <Petal key={petal} turn={petal * 45} length={PETAL} light={colors.madder} dark={SHADE} />
          ))}
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: fire }]}>
        <Svg width={side} height={side} viewBox={`0 0 ${SIDE} ${SIDE}`}>
          <Petal turn={wind * 45} length={PETAL + 10} light={FIRE} dark={colors.gold} />
        </Svg>
      </Animated.View>
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        <View style={[styles.hub, { transform: [{ scale }] }]}>
          <Icon name="explore" size={32} color={colors.goldLight} />
        </View>
      </View>
      {winds.map((name, index) => {
        const [x, y] = place(150, index * 45);
        const isGoal = index === wind;
        return (
          <View
            key={name}
            style={[styles.wind, { left: x * scale - 18, top: y * scale - 18 }, isGoal && styles.goal]}
          >
            <Text kind="name" fixed color={isGoal ? colors.ink : colors.cream2}>
              {name}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

type PetalProps = { turn: number; length: number; light: string; dark: string };

const Petal = ({ turn, length, light, dark }: PetalProps) => (
  <>
    <Path d={`M${at(0, 0)}L${at(PETAL * 0.54, turn - 22.5)}L${at(length, turn)}Z`} fill={light} />
    <Path d={`M${at(0, 0)}L${at(length, turn)}L${at(PETAL * 0.54, turn + 22.5)}Z`} fill={dark} />
  </>
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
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
  wind: {
    position: 'absolute',
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
  goal: { backgroundColor: colors.gold, boxShadow: `0 0 20px ${fade(colors.fresh, 0.75)}` },
});
