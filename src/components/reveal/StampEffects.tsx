import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';

import { Burst, centred, Glyph } from './effects';
import { Moving } from './motion/Moving';
import { DUST, FILMS, FIREWORKS, type GOLD, SPARKLES, SPLATTERS } from './tables/stamp';

type Palette = typeof GOLD;

type ImpactProps = {
  palette: Palette;
  /** False for pictures that have no round edge. */
  isRound: boolean;
};

/** Light, ink and fireworks that burst out from behind the stamp when it lands. */
export const ImpactEffects = ({ palette, isRound }: ImpactProps) => (
  <>
    <Burst
      films={FILMS.burst}
      sizes={{ bloom: 728, halo: 320, glow: 360, impact: 280 }}
      rays={{ count: 10, length: 280, colors: { core: palette.rayCore, tip: palette.rayTip } }}
      color={palette.gold}
      halo={isRound ? palette.halo : null}
      impact={palette.impact}
    />
    <InkSplatters color={palette.red} />
    {FIREWORKS.map(({ def, animation }, i) => (
      <Glyph
        key={i}
        film={animation}
        symbol={def.symbol}
        color={palette.fwShades[Math.round(def.angle) % palette.fwShades.length]!}
      />
    ))}
  </>
);

const InkSplatters = ({ color }: { color: string }) =>
  SPLATTERS.map(({ x, y, size, rotate, animation }, i) => (
    <View
      key={i}
      style={[
        centred(size),
        { transform: [{ translateX: x }, { translateY: y }, { rotate: `${rotate}deg` }] },
      ]}
    >
      <Moving film={animation} style={styles.splatter}>
        <View style={[styles.drop, { backgroundColor: color }]} />
        <View style={[styles.droplet, { backgroundColor: color }]} />
      </Moving>
    </View>
  ));

/** Dust that rises in front of the stamp, and sparkles that circle it. */
export const DustAndSparkles = () => (
  <>
    {DUST.map(({ def, animation }, i) => (
      <Moving
        key={i}
        film={animation}
        style={[centred(def.size), { borderRadius: def.size / 2, backgroundColor: colors.gold }]}
      />
    ))}
    {SPARKLES.map(({ def, animation }, i) => (
      <Glyph key={i} film={animation} color={def.size > 4 ? '#FFD700' : '#E8D48B'} />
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
