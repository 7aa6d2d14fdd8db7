import { getSizedPath, MEDIA_WIDTHS, type MediaWidth } from '@/data/media';

import { MEDIA_URL } from './settings';

/** The query of every media URL. A new value makes all phones download the files again. */
const VERSION = 'v41';

export type MediaImageSource = { uri: string; cache: 'force-cache' };

/** The URL of a media file, for a path such as "assets/images/level/1 turist.webp". */
export function cdnUrl(path: string): string {
  return `${encodeURI(`${MEDIA_URL}/${path.replace(/^(\.\/|\/)/, '')}`)}?${VERSION}`;
}

/** `width` selects a smaller copy. Use the first one that is at least the displayed width times the pixel density. */
export function cdnImage(path: string, width?: MediaWidth): MediaImageSource {
  return { uri: cdnUrl(width ? getSizedPath(path, width) : path), cache: 'force-cache' };
}

const SIZES = [...MEDIA_WIDTHS.map((width) => `@${width}`), ''];

/**
 * The URLs of all other copies of a picture. The next larger one comes first, since a weak signal asks for them too. Empty if
 * it is not a picture of the media set.
 */
export function getOtherSizes(url: string): string[] {
  const [, start, size = '', end] = /^(.+?)(@\d+)?(\.(?:webp|png)\?v\d+)$/.exec(url) ?? [];
  if (!start?.startsWith(MEDIA_URL)) return [];
  const index = SIZES.indexOf(size);
  const others = [...SIZES.slice(index + 1), ...SIZES.slice(0, index).reverse()];
  return others.map((other) => start + other + end);
}
