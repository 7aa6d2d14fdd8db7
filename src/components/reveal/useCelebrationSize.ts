import { useWindowDimensions } from 'react-native';

/** The height that every celebration fits into. */
const MIN_HEIGHT = 600;

/**
 * The size that a celebration is laid out for. In a window that is too low, such as a phone's browser in landscape, this
 * is larger than the window, and `fit` scales the celebration down.
 */
export function useCelebrationSize() {
  const window = useWindowDimensions();
  const scale = Math.min(1, window.height / MIN_HEIGHT);
  const [width, height] = [window.width / scale, window.height / scale];
  const overflowX = (width * (scale - 1)) / 2;
  const overflowY = (height * (scale - 1)) / 2;
  const fit = scale < 1 && {
    left: overflowX,
    right: overflowX,
    top: overflowY,
    bottom: overflowY,
    transform: [{ scale }],
  };
  return { width, height, scale, fit };
}
