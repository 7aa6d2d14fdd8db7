import { colors } from '@/theme';

// The bundler gives an address or, in development, an object around one.
const stitches: { uri: string } | string = require('../../../assets/images/band.webp');
const address = typeof stitches === 'string' ? stitches : stitches.uri;

/**
 * The stitched band, drawn by the browser itself: the repeated `Image` of react-native-web does not know the size of
 * a picture that comes after the first layout, and now and then showed the stitches four times too large.
 */
export const Band = () => (
  <div
    aria-hidden
    style={{
      position: 'relative',
      flexShrink: 0,
      height: 14,
      backgroundColor: colors.ink,
      backgroundImage: `url("${address}")`,
      backgroundSize: 'auto 14px',
    }}
  />
);
