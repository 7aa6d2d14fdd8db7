import type { StyleProp, ViewStyle } from 'react-native';

export type PictureProps = {
  source: { uri: string } | number;
  /** What the picture shows, for screen readers. Decorative pictures have none. */
  label?: string;
  fit?: 'cover' | 'contain';
  /** Blur radius in pixels. */
  blur?: number;
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  onError?: () => void;
  testID?: string;
};
