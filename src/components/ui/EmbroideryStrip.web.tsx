import { colors } from '@/theme';

// The bundler returns a URL or, in development, an object with a URL.
const pattern: { uri: string } | string = require('../../../assets/images/band.webp');
const patternUrl = typeof pattern === 'string' ? pattern : pattern.uri;

/**
 * A CSS background repeats the pattern here. The repeated `Image` of react-native-web does not know the size of a
 * picture that loads after the first layout, and sometimes drew the pattern four times too large.
 */
export const EmbroideryStrip = () => (
  <div
    aria-hidden
    style={{
      position: 'relative',
      flexShrink: 0,
      height: 14,
      backgroundColor: colors.ink,
      backgroundImage: `url("${patternUrl}")`,
      backgroundSize: 'auto 14px',
    }}
  />
);
