import type { View } from 'react-native';

interface Capture {
  format: 'png' | 'jpg';
  quality: number;
  /** In pixels, whatever the size on the screen. */
  width?: number;
  height?: number;
}

/** What a view shows, as a picture: a file on the phone, a data address in a browser. */
export type CaptureView = (view: View, options: Capture) => Promise<string>;
