import { Platform, type View } from 'react-native';

interface Capture {
  format: 'png' | 'jpg';
  quality: number;
  /** In pixels, whatever the size on the screen. */
  width?: number;
  height?: number;
}

/** What a view shows, as a picture: a file on the phone, a data address in a browser. */
export async function captureView(view: View, options: Capture): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { ...options, result: Platform.OS === 'web' ? 'data-uri' : 'tmpfile' });
}
