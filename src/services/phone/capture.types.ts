import type { View } from 'react-native';

interface CaptureOptions {
  format: 'png' | 'jpg';
  quality: number;
  /** The size of the picture in pixels. It may differ from the size on the screen. */
  width?: number;
  height?: number;
}

/** Saves a view as a picture. Returns a file URI on phones and a data URL in browsers. */
export type CaptureView = (view: View, options: CaptureOptions) => Promise<string>;
