import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { seededRandom } from '@/rules/seededRandom';
import { colors, loopAnimationOptions, withOpacity } from '@/theme';

/** The width of the portrait, and how far the light moves over it to either side. */
export const PORTRAIT_SIZE = 160;

interface ParticleDef {
  id: number;
  /** Degrees, clockwise from the right. */
  angle: number;
  distance: number;
  size: number;
  delay: number;
  duration: number;
  opacity: number;
}

/** Seeded, so that every hero has the same eight sparks. */
export const PORTRAIT_PARTICLES: readonly ParticleDef[] = Array.from({ length: 8 }, (_, id) => ({
  id,
  angle: seededRandom(17 * id) * 360,
  distance: 88 + seededRandom(23 * id) * PORTRAIT_SIZE * 0.35,
  size: 3 + seededRandom(31 * id) * 5,
  delay: seededRandom(41 * id) * 3000,
  duration: 2500 + seededRandom(53 * id) * 2000,
  opacity: 0.3 + seededRandom(67 * id) * 0.5,
}));

/** Returns a value that moves between 0 and 1 while `isOn` is true. */
function useOscillation(isOn: boolean, duration: number, delay = 0): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return value.setValue(0);
    const animateTo = (toValue: number) =>
      Animated.timing(value, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.sin),
        ...loopAnimationOptions,
      });
    const animation = Animated.loop(Animated.sequence([animateTo(1), animateTo(0)]));
    const start = setTimeout(() => animation.start(), delay);
    return () => {
      clearTimeout(start);
      animation.stop();
    };
  }, [value, isOn, duration, delay]);
  return value;
}

const interpolateTo = (value: Animated.Value, outputRange: number[], inputRange = [0, 0.5, 1]) =>
  value.interpolate({ inputRange, outputRange });

/** A spark that rises and sinks. Its position counts from the centre of the portrait. */
export function FloatingParticle({ def, color, moves }: { def: ParticleDef; color: string; moves: boolean }) {
  const progress = useOscillation(moves, def.duration, def.delay);
  const angle = (def.angle * Math.PI) / 180;
  return (
    <Animated.View
      style={[
        styles.particle,
        {
          left: Math.cos(angle) * def.distance - def.size / 2,
          top: Math.sin(angle) * def.distance - def.size / 2,
          width: def.size,
          height: def.size,
          backgroundColor: color,
          boxShadow: `0 0 4px 1px ${color}`,
          opacity: interpolateTo(progress, [0.2, def.opacity, def.opacity, 0.2], [0, 0.3, 0.7, 1]),
          transform: [
            { translateY: interpolateTo(progress, [0, -12, 0]) },
            { scale: interpolateTo(progress, [0.6, 1.2, 0.6]) },
          ],
        },
      ]}
    />
  );
}

export function GoldenGlowRing({ color, moves }: { color: string; moves: boolean }) {
  const pulse = useOscillation(moves, 2000);
  return (
    <Animated.View
      style={[
        styles.glow,
        {
          borderColor: color,
          boxShadow: `0 0 25px ${withOpacity(color, 0.6)}`,
          opacity: interpolateTo(pulse, [0.3, 0.7], [0, 1]),
          transform: [{ scale: interpolateTo(pulse, [1, 1.08], [0, 1]) }],
        },
      ]}
    />
  );
}

/** The portrait grows and shrinks slightly. */
export function AnimatedPortrait({ source, moves }: { source: PictureProps['source']; moves: boolean }) {
  const scale = useOscillation(moves, 3000);
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transform: [{ scale: interpolateTo(scale, [1, 1.02], [0, 1]) }] }]}
    >
      <Picture source={source} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const SHIMMER_MS = { first: 500, lasts: 800, every: 5000 };

/** A stripe of light that crosses the portrait every five seconds. */
export function ShimmerEffect({ moves }: { moves: boolean }) {
  const [position] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!moves) return position.setValue(0);
    const animation = Animated.loop(
      Animated.sequence([
        Animated.timing(position, {
          toValue: 1,
          duration: SHIMMER_MS.lasts,
          easing: Easing.out(Easing.quad),
          ...loopAnimationOptions,
        }),
        Animated.delay(SHIMMER_MS.every - SHIMMER_MS.lasts),
      ]),
    );
    const start = setTimeout(() => animation.start(), SHIMMER_MS.first);
    return () => {
      clearTimeout(start);
      animation.stop();
    };
  }, [position, moves]);
  return (
    <Animated.View
      style={[
        styles.shimmer,
        {
          opacity: interpolateTo(position, [0, 0.5, 0.7, 0.5, 0], [0, 0.25, 0.5, 0.75, 1]),
          transform: [
            { translateX: interpolateTo(position, [-PORTRAIT_SIZE, PORTRAIT_SIZE], [0, 1]) },
            { rotate: '20deg' },
          ],
        },
      ]}
    />
  );
}

type Props = { source: PictureProps['source']; color: string; isUnlocked: boolean; moves: boolean };

/** The portrait with its glow and sparks, centred in the view around it. */
export function HeroPortrait({ source, color, isUnlocked, moves }: Props) {
  const isAnimated = isUnlocked && moves;
  return (
    <>
      {isUnlocked && (
        <>
          <GoldenGlowRing color={color} moves={isAnimated} />
          <View style={styles.middle} aria-hidden>
            {PORTRAIT_PARTICLES.map((def) => (
              <FloatingParticle key={def.id} def={def} color={color} moves={isAnimated} />
            ))}
          </View>
        </>
      )}
      <View style={[styles.ring, { borderColor: isUnlocked ? color : colors.text2 }]}>
        <AnimatedPortrait source={source} moves={isAnimated} />
        {isUnlocked && <ShimmerEffect moves={isAnimated} />}
      </View>
    </>
  );
}

const GLOW_SIZE = PORTRAIT_SIZE + 20;

const styles = StyleSheet.create({
  middle: { position: 'absolute', left: '50%', top: '50%' },
  particle: { position: 'absolute', borderRadius: 10 },
  glow: {
    position: 'absolute',
    left: (PORTRAIT_SIZE - GLOW_SIZE) / 2,
    top: (PORTRAIT_SIZE - GLOW_SIZE) / 2,
    width: GLOW_SIZE,
    height: GLOW_SIZE,
    borderRadius: GLOW_SIZE / 2,
    borderWidth: 3,
  },
  ring: {
    width: PORTRAIT_SIZE,
    height: PORTRAIT_SIZE,
    borderRadius: PORTRAIT_SIZE / 2,
    borderWidth: 4,
    overflow: 'hidden',
    backgroundColor: colors.paperDim,
  },
  shimmer: {
    position: 'absolute',
    left: (PORTRAIT_SIZE - 40) / 2,
    top: -20,
    width: 40,
    height: 200,
    borderRadius: 20,
    backgroundColor: withOpacity(colors.white, 0.45),
  },
});
