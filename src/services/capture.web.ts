import type { CaptureView } from './capture.types';

/** Draws the view anew on a canvas, as large as asked and not as the screen has it, so that the picture is sharp. */
export const captureView = (async (view, { format, quality, width, height }) => {
  const { default: html2canvas } = await import('html2canvas-pro');
  const element = view as unknown as HTMLElement;
  const canvas = await html2canvas(element, {
    useCORS: true,
    logging: false,
    backgroundColor: null,
    // A hair more, or rounding takes the last row of dots away.
    scale: width ? (width + 0.01) / element.getBoundingClientRect().width : window.devicePixelRatio,
    // The copy it measures loads its letters anew. Before they are there, every word stands in the wrong place.
    onclone: async (copy) => {
      await Promise.all([...copy.fonts].map((font) => font.load().catch(() => undefined)));
    },
  });
  const exact = document.createElement('canvas');
  exact.width = width ?? canvas.width;
  exact.height = height ?? canvas.height;
  exact.getContext('2d')!.drawImage(canvas, 0, 0);
  return exact.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
}) satisfies CaptureView;
