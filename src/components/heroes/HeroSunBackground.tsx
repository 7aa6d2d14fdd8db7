import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { seededRandom } from '@/rules/seededRandom';
import { colors, getContrast, mixColors } from '@/theme';

interface RayOptions {
  count: number;
  seed: number;
  /** The distance from the centre at which the rays start. */
  from: number;
  /** The distances at which the shortest and the longest ray end. */
  to: readonly [number, number];
  width: number;
}

/** Irregular rays around the centre, like cuts in a woodcut, as one SVG path. */
function createRays({ count, seed, from, to: [shortest, longest], width }: RayOptions): string {
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + seededRandom(seed + i) * 0.5) / count) * Math.PI * 2;
    const end = shortest + seededRandom(seed + 200 + i) * (longest - shortest);
    const rayWidth = width * (0.7 + seededRandom(seed + 300 + i) * 0.6);
    const getPoint = (distance: number, offset: number) => {
      const x = Math.cos(angle) * distance - Math.sin(angle) * offset;
      const y = Math.sin(angle) * distance + Math.cos(angle) * offset;
      return `${x.toFixed(1)} ${y.toFixed(1)}`;
    };
    const start = getPoint(from, 0);
    const widest = from + (end - from) * 0.42;
    return `M${start}Q${getPoint(widest, rayWidth)} ${getPoint(end, 0)}Q${getPoint(widest, -rayWidth)} ${start}Z`;
  }).join('');
}

/** The rays are drawn for a portrait with this radius, and scaled for others. */
const DRAWN_RADIUS = 80;
const BACKGROUND_RAYS = createRays({ count: 72, seed: 3, from: 84, to: [180, 320], width: 4 });
const HALO_RAYS = createRays({ count: 84, seed: 40, from: 78, to: [114, 154], width: 5 });
const ECLIPSE_RAYS = createRays({ count: 96, seed: 40, from: 70, to: [92, 126], width: 3 });

/** Darkens a background color until cream text on it has enough contrast. */
export function darkenForText(color: string): string {
  let share = 0.84;
  let darkened = mixColors(color, colors.ink, share);
  while (getContrast(darkened, colors.cream) < 4 && share > 0.3) {
    share -= 0.04;
    darkened = mixColors(color, colors.ink, share);
  }
  return darkened;
}

/** Rays around a portrait that has not been revealed yet, like the corona of a solar eclipse. */
export const EclipseRays = memo(function Corona({ radius, color }: { radius: number; color: string }) {
  const size = (radius / DRAWN_RADIUS) * 2 * 126;
  return (
    <Svg width={size} height={size} viewBox="-126 -126 252 252" aria-hidden>
      <Path d={ECLIPSE_RAYS} fill={color} />
    </Svg>
  );
});

type Props = {
  color: string;
  /** For heroes that are not revealed yet: a dark background, and only a ring of rays in the hero's color. */
  eclipsed?: boolean;
  width: number;
  height: number;
  /** The centre of the portrait, and its radius. */
  x: number;
  y: number;
  radius?: number;
};

/** The background of a hero's portrait: a sun in the style of a woodcut. */
export const HeroSunBackground = memo(function HeroSun(props: Props) {
  const { color, eclipsed, width, height, x, y, radius = DRAWN_RADIUS } = props;
  const background = eclipsed ? colors.ink : darkenForText(color);
  const light = eclipsed ? mixColors(color, colors.goldLight, 0.55) : colors.cream;
  const scale = radius / DRAWN_RADIUS;
  const transform = `translate(${x} ${y}) scale(${scale})`;
  // In a wide window the background rays are larger, so that they reach the corners.
  const backgroundTransform = `translate(${x} ${y}) scale(${Math.max(scale, width / 600)})`;
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Svg width={width} height={height}>
        <Rect width={width} height={height} fill={background} />
        <Path
          d={BACKGROUND_RAYS}
          transform={backgroundTransform}
          fill={eclipsed ? colors.oak : mixColors(colors.cream, background, 0.26)}
        />
        <Path d={eclipsed ? ECLIPSE_RAYS : HALO_RAYS} transform={transform} fill={light} />
        {!eclipsed && <Circle r={98} transform={transform} fill={light} />}
      </Svg>
    </View>
  );
});
