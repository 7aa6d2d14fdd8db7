import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Picture } from '@/components/ui/Picture';
import type { PictureProps } from '@/components/ui/Picture.types';
import { seededRandom } from '@/rules/seededRandom';
import { colors, endless, fade } from '@/theme';

/** How wide the portrait is, and how far the light runs over it to either side. */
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

/** The same eight sparks around every hero. */
export const PORTRAIT_PARTICLES: readonly ParticleDef[] = Array.from({ length: 8 }, (_, id) => ({
  id,
  angle: seededRandom(17 * id) * 360,
  distance: 88 + seededRandom(23 * id) * PORTRAIT_SIZE * 0.35,
  size: 3 + seededRandom(31 * id) * 5,
  delay: seededRandom(41 * id) * 3000,
  duration: 2500 + seededRandom(53 * id) * 2000,
  opacity: 0.3 + seededRandom(67 * id) * 0.5,
}));

/** Goes from 0 to 1 and back for as long as it is on. */
function useSwing(isOn: boolean, duration: number, delay = 0): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return value.setValue(0);
    const go = (toValue: number) =>
      Animated.timing(value, { toValue, duration, easing: Easing.inOut(Easing.sin), ...endless });
    const swing = Animated.loop(Animated.sequence([go(1), go(0)]));
    const start = setTimeout(() => swing.start(), delay);
    return () => {
      clearTimeout(start);
      swing.stop();
    };
  }, [value, isOn, duration, delay]);
  return value;
}

const along = (value: Animated.Value, outputRange: number[], inputRange = [0, 0.5, 1]) =>
  value.interpolate({ inputRange, outputRange });

/** A spark that rises and sinks beside the portrait, from whose middle it is laid. */
export function FloatingParticle({ def, color, moves }: { def: ParticleDef; color: string; moves: boolean }) {
  const progress = useSwing(moves, def.duration, def.delay);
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
          opacity: along(progress, [0.2, def.opacity, def.opacity, 0.2], [0, 0.3, 0.7, 1]),
          transform: [
            { translateY: along(progress, [0, -12, 0]) },
            { scale: along(progress, [0.6, 1.2, 0.6]) },
          ],
        },
      ]}
    />
  );
}

export function GoldenGlowRing({ color, moves }: { color: string; moves: boolean }) {
  const pulse = useSwing(moves, 2000);
  return (
    <Animated.View
      style={[
        styles.glow,
        {
          borderColor: color,
          boxShadow: `0 0 25px ${fade(color, 0.6)}`,
          opacity: along(pulse, [0.3, 0.7], [0, 1]),
          transform: [{ scale: along(pulse, [1, 1.08], [0, 1]) }],
        },
      ]}
    />
  );
}

/** The portrait, which breathes. */
export function AnimatedPortrait({ source, moves }: { source: PictureProps['source']; moves: boolean }) {
  const breath = useSwing(moves, 3000);
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transform: [{ scale: along(breath, [1, 1.02], [0, 1]) }] }]}
    >
      <Picture source={source} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const SWEEP = { first: 500, lasts: 800, every: 5000 };

/** A stripe of light that runs over the portrait now and then. */
export function ShimmerEffect({ moves }: { moves: boolean }) {
  const [run] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!moves) return run.setValue(0);
    const sweep = Animated.loop(
      Animated.sequence([
        Animated.timing(run, {
          toValue: 1,
          duration: SWEEP.lasts,
          easing: Easing.out(Easing.quad),
          ...endless,
        }),
        Animated.delay(SWEEP.every - SWEEP.lasts),
      ]),
    );
    const start = setTimeout(() => sweep.start(), SWEEP.first);
    return () => {
      clearTimeout(start);
      sweep.stop();
    };
  }, [run, moves]);
  return (
    <Animated.View
      style={[
        styles.shimmer,
        {
          opacity: along(run, [0, 0.5, 0.7, 0.5, 0], [0, 0.25, 0.5, 0.75, 1]),
          transform: [
            { translateX: along(run, [-PORTRAIT_SIZE, PORTRAIT_SIZE], [0, 1]) },
            { rotate: '20deg' },
          ],
        },
      ]}
    />
  );
}

type Props = { source: PictureProps['source']; color: string; isUnlocked: boolean; moves: boolean };

/** The portrait with all that moves around it. The middle of the view that holds it is its own. */
export function LivingPortrait({ source, color, isUnlocked, moves }: Props) {
  const lives = isUnlocked && moves;
  return (
    <>
      {isUnlocked && (
        <>
          <GoldenGlowRing color={color} moves={lives} />
          <View style={styles.middle} aria-hidden>
            {PORTRAIT_PARTICLES.map((def) => (
              <FloatingParticle key={def.id} def={def} color={color} moves={lives} />
            ))}
          </View>
        </>
      )}
      <View style={[styles.ring, { borderColor: isUnlocked ? color : colors.text2 }]}>
        <AnimatedPortrait source={source} moves={lives} />
        {isUnlocked && <ShimmerEffect moves={lives} />}
      </View>
    </>
  );
}

const GLOW = PORTRAIT_SIZE + 20;

const styles = StyleSheet.create({
  middle: { position: 'absolute', left: '50%', top: '50%' },
  particle: { position: 'absolute', borderRadius: 10 },
  glow: {
    position: 'absolute',
    left: (PORTRAIT_SIZE - GLOW) / 2,
    top: (PORTRAIT_SIZE - GLOW) / 2,
    width: GLOW,
    height: GLOW,
    borderRadius: GLOW / 2,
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
    backgroundColor: fade(colors.white, 0.45),
  },
});
