import type { StyleProp, ViewStyle } from 'react-native';

export type PictureProps = {
  source: { uri: string } | number;
  /** What is on it; leave it out for ornaments and where the text beside it says the same. */
  label?: string;
  fit?: 'cover' | 'contain';
  /** Radius in pixels. */
  blur?: number;
  style?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  onError?: () => void;
  testID?: string;
};
