import { Platform, type ViewStyle } from 'react-native';

import { withOpacity } from '@/theme';

/** Transparent yellow on a dark background looks green, so these colors glow in a warmer tone. */
const GLOW_COLORS: Readonly<Record<string, string>> = {
  '#FFD700': '#FFA51F',
  '#C8A84E': '#DC9636',
  '#E8D48B': '#F2BC62',
};

/** An ellipse of light in the middle of a view. */
export type RadialGlow = {
  color: string;
  /** The opacity in the middle. It falls to 0 at the edge of the ellipse. */
  opacity: number;
  /** The size of the ellipse, as a share of the view. */
  width?: number;
  height?: number;
};

/** Opacities from the middle to the edge, which make the glow fade out softly. */
const FALLOFF = [1, 0.62, 0.24, 0];

/** Draws glows as the background of a view. Blurred shadows look the same, but are too slow on cheap phones. */
export function radialGlowStyle(...lights: RadialGlow[]): ViewStyle {
  const gradients = lights.map(({ color, opacity, width = 1, height = 1 }) => {
    const stops = FALLOFF.map((share) => withOpacity(GLOW_COLORS[color] ?? color, opacity * share));
    return `radial-gradient(${width * 50}% ${height * 50}% at 50% 50%, ${stops.join(', ')})`;
  });
  return gradientStyle(gradients.join(', '));
}

/** A view style with a CSS gradient as its background. */
export const gradientStyle = (gradient: string): ViewStyle =>
  Platform.OS === 'web' ? { backgroundImage: gradient } : { experimental_backgroundImage: gradient };
