import { PATIENCE, withTimeout } from '@/services/tasks';

import type { CaptureView } from './capture.types';

/**
 * The copy of the page that gets measured comes without the letters we loaded: every word would stand in the wrong
 * place. And it shows pictures as backgrounds, which are drawn with the few dots they have on the screen.
 */
async function prepare(copy: Document, element: HTMLElement): Promise<void> {
  for (const font of document.fonts) {
    try {
      copy.fonts.add(font);
    } catch {
      // One that a style sheet names: the copy has the sheet too, and only needs to load it.
    }
  }
  await Promise.all([...copy.fonts].map((font) => font.load().catch(() => undefined)));
  for (const image of element.querySelectorAll('img')) {
    const shown = image.previousElementSibling as HTMLElement | null;
    if (!shown?.style.backgroundImage) continue;
    const fit = getComputedStyle(shown).backgroundSize === 'cover' ? 'cover' : 'contain';
    Object.assign(image.style, { opacity: 1, zIndex: 0, objectFit: fit });
    shown.style.backgroundImage = 'none';
  }
}

/** Draws the view anew on a canvas, as large as asked and not as the screen has it, so that the picture is sharp. */
export const captureView = (async (view, { format, quality, width, height }) => {
  const { default: html2canvas } = await withTimeout(PATIENCE, import('html2canvas-pro'));
  const element = view as unknown as HTMLElement;
  const canvas = await html2canvas(element, {
    useCORS: true,
    logging: false,
    backgroundColor: null,
    // A hair more, or rounding takes the last row of dots away.
    scale: width ? (width + 0.01) / element.getBoundingClientRect().width : window.devicePixelRatio,
    // The library waits for the promise, though its types do not say so.
    // oxlint-disable-next-line typescript/no-misused-promises
    onclone: prepare,
  });
  const exact = document.createElement('canvas');
  exact.width = width ?? canvas.width;
  exact.height = height ?? canvas.height;
  exact.getContext('2d')!.drawImage(canvas, 0, 0);
  return exact.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
}) satisfies CaptureView;
