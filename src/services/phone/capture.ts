import type { CaptureView } from './capture.types';

export const captureView = (async (view, options) => {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { ...options, result: 'tmpfile' });
}) satisfies CaptureView;
