import { LOADING_TIMEOUT_MS, withTimeout } from '@/services/tasks';

import type { CaptureView } from './capture.types';

/**
 * html2canvas draws a copy of the page. The copy lacks the fonts that the app has loaded, which would misplace every word.
 * It also draws background images only in screen resolution, so the pictures are changed to <img> elements.
 */
async function prepareCopy(copy: Document, element: HTMLElement): Promise<void> {
  for (const font of document.fonts) {
    try {
      copy.fonts.add(font);
    } catch {
      // Fonts from a style sheet cannot be added, but the copy has the style sheet as well and loads them below.
    }
  }
  await Promise.all([...copy.fonts].map((font) => font.load().catch(() => undefined)));
  for (const image of element.querySelectorAll('img')) {
    const background = image.previousElementSibling as HTMLElement | null;
    if (!background?.style.backgroundImage) continue;
    const fit = getComputedStyle(background).backgroundSize === 'cover' ? 'cover' : 'contain';
    Object.assign(image.style, { opacity: 1, zIndex: 0, objectFit: fit });
    background.style.backgroundImage = 'none';
  }
}

/** Draws the view again at the requested size, because a screenshot would be blurred when enlarged. */
export const captureView = (async (view, { format, quality, width, height }) => {
  const { default: html2canvas } = await withTimeout(LOADING_TIMEOUT_MS, import('html2canvas-pro'));
  const element = view as unknown as HTMLElement;
  const canvas = await html2canvas(element, {
    useCORS: true,
    logging: false,
    backgroundColor: null,
    // Slightly larger, because rounding could remove the last row of pixels.
    scale: width ? (width + 0.01) / element.getBoundingClientRect().width : window.devicePixelRatio,
    // The library waits for the promise, though its types do not say so.
    // oxlint-disable-next-line typescript/no-misused-promises
    onclone: prepareCopy,
  });
  const exactCanvas = document.createElement('canvas');
  exactCanvas.width = width ?? canvas.width;
  exactCanvas.height = height ?? canvas.height;
  exactCanvas.getContext('2d')!.drawImage(canvas, 0, 0);
  return exactCanvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
}) satisfies CaptureView;
