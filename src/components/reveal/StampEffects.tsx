import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { LightBurst, centredStyle, GlyphParticle } from './effects';
import { AnimatedView } from './motion/AnimatedView';
import {
  DUST_PARTICLES,
  ANIMATIONS,
  FIREWORKS,
  type GOLD_PALETTE,
  SPARKLES,
  INK_SPLATTERS,
} from './tables/stamp';

type Palette = typeof GOLD_PALETTE;

type ImpactProps = {
  palette: Palette;
  /** False for pictures that have no round edge. */
  isRound: boolean;
};

/** Light, ink and fireworks that burst out from behind the stamp when it lands. */
export const ImpactEffects = ({ palette, isRound }: ImpactProps) => (
  <>
    <LightBurst
      animations={ANIMATIONS.burst}
      sizes={{ bloom: 728, halo: 320, glow: 360, impact: 280 }}
      rays={{ count: 10, length: 280, colors: { core: palette.rayCore, tip: palette.rayTip } }}
      color={palette.gold}
      halo={isRound ? palette.halo : null}
      impact={palette.impact}
    />
    <InkSplatters color={palette.red} />
    {FIREWORKS.map(({ def, animation }, i) => (
      <GlyphParticle
        key={i}
        animation={animation}
        symbol={def.symbol}
        color={palette.fwShades[Math.round(def.angle) % palette.fwShades.length]!}
      />
    ))}
  </>
);

const InkSplatters = ({ color }: { color: string }) =>
  INK_SPLATTERS.map(({ x, y, size, rotate, animation }, i) => (
    <View
      key={i}
      style={[
        centredStyle(size),
        { transform: [{ translateX: x }, { translateY: y }, { rotate: `${rotate}deg` }] },
      ]}
    >
      <AnimatedView animation={animation} style={styles.splatter}>
        <View style={[styles.drop, { backgroundColor: color }]} />
        <View style={[styles.droplet, { backgroundColor: color }]} />
      </AnimatedView>
    </View>
  ));

/** Dust that rises in front of the stamp, and sparkles that circle it. */
export const DustAndSparkles = () => (
  <>
    {DUST_PARTICLES.map(({ def, animation }, i) => (
      <AnimatedView
        key={i}
        animation={animation}
        style={[centredStyle(def.size), { borderRadius: def.size / 2, backgroundColor: colors.gold }]}
      />
    ))}
    {SPARKLES.map(({ def, animation }, i) => (
      <GlyphParticle key={i} animation={animation} color={def.size > 4 ? '#FFD700' : '#E8D48B'} />
    ))}
  </>
);

const styles = StyleSheet.create({
  splatter: { width: '100%', height: '100%' },
  // Each splatter is turned so that its left side is hidden by the stamp, and the small drop flies ahead.
  drop: { position: 'absolute', left: '-55%', top: '18%', width: '150%', height: '64%', borderRadius: 20 },
  droplet: {
    position: 'absolute',
    left: '118%',
    top: '34%',
    width: '32%',
    height: '32%',
    borderRadius: 20,
  },
});
