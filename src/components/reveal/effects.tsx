import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { fade } from '@/theme';

import type { Film } from './film';
import { Moving, MovingText } from './Moving';
import type { RayFilms, RayShape } from './particles';

/** Everything of an effect hangs on one point without size: the middle of what is celebrated. */
export const Centre = ({ children }: { children: React.ReactNode }) => (
  <View style={styles.centre} aria-hidden importantForAccessibility="no-hide-descendants">
    {children}
  </View>
);

export const centred = (width: number, height = width) => ({
  position: 'absolute' as const,
  left: -width / 2,
  top: -height / 2,
  width,
  height,
});

/** Faint yellow on a dark ground looks green; the light that gold throws is warmer than gold itself. */
const flare = (color: string) => (color === '#FFD700' ? '#FFA51F' : color);

/**
 * Light that thins out towards its rim, `strength` from 0 to 1 in its middle. A blurred shadow would look the
 * same and cost a cheap phone its frames.
 */
export function light(color: string, strength: number, shape = 'circle'): ViewStyle {
  const stops = [1, 0.62, 0.24, 0].map((share) => fade(flare(color.slice(0, 7)), strength * share));
  const gradient = `radial-gradient(${shape} closest-side, ${stops.join(', ')})`;
  return Platform.OS === 'web'
    ? ({ backgroundImage: gradient } as ViewStyle)
    : { experimental_backgroundImage: gradient };
}

export function Glow({
  film,
  size,
  color,
  strength,
}: {
  film: Film;
  size: number;
  color: string;
  strength: number;
}) {
  return <Moving film={film} style={[centred(size), light(color, strength)]} />;
}

export function Ring({
  film,
  size,
  width,
  color,
}: {
  film: Film;
  size: number;
  width: number;
  color: string;
}) {
  return (
    <Moving
      film={film}
      style={[centred(size), { borderRadius: size / 2, borderWidth: width, borderColor: color }]}
    />
  );
}

/** A star of the burst, or a spark: one character that flies from the centre. */
export function Glyph({
  film,
  size,
  color,
  symbol = '✦',
}: {
  film: Film;
  size: number;
  color: string;
  symbol?: string;
}) {
  const box = size * 1.5;
  return (
    <MovingText film={film} style={[centred(box), styles.glyph, { fontSize: size, lineHeight: box, color }]}>
      {symbol}
    </MovingText>
  );
}

export type RayColors = { core: string; tip: string };

export function Rays({
  films,
  count,
  length,
  colors,
}: {
  films: RayFilms;
  count: number;
  length: number;
  colors: RayColors;
}) {
  return (
    <Moving film={films.turning} style={centred(0)}>
      {Array.from({ length: count }, (_, i) => {
        const { shape, film } = films.shapes[i % films.shapes.length]!;
        return (
          <View key={i} style={[centred(0), { transform: [{ rotate: `${(360 * i) / count}deg` }] }]}>
            <SunburstRay shape={shape} film={film} length={length * shape.heightMul} colors={colors} />
          </View>
        );
      })}
    </Moving>
  );
}

/** One shaft of light, from the centre upwards, with its glow around it. */
function SunburstRay({
  shape,
  film,
  length,
  colors,
}: {
  shape: RayShape;
  film: Film;
  length: number;
  colors: RayColors;
}) {
  const shaft = (width: number, color: string, strength: number) => [
    { position: 'absolute' as const, left: (BOX - width) / 2, top: 0, width, height: length },
    light(color, strength, 'ellipse'),
  ];
  return (
    <Moving film={film} style={centred(BOX, 2 * length)}>
      <View style={shaft(12 + 8 * shape.widthCore, colors.core, 0.7)} />
      <View style={shaft(2 + 1.5 * shape.widthCore, colors.tip, 1)} />
    </Moving>
  );
}

/** Wide enough for the glow of the widest ray. */
const BOX = 60;

const styles = StyleSheet.create({
  centre: { position: 'absolute', left: '50%', top: '50%', width: 0, height: 0, pointerEvents: 'none' },
  glyph: { textAlign: 'center', includeFontPadding: false },
});
