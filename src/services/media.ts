import { sizedPath, type MediaWidth } from '@/data/media';

import { MEDIA_URL } from './settings';

/** Sent as the whole query, so that a new tag makes every phone fetch fresh copies. */
const VERSION = 'v41';

export type MediaImage = { uri: string; cache: 'force-cache' };

/** The address of a picture, sound or model of the media set, such as "assets/images/level/1 turist.webp". */
export function cdnUrl(path: string): string {
  return `${encodeURI(`${MEDIA_URL}/${path.replace(/^(\.\/|\/)/, '')}`)}?${VERSION}`;
}

/** With a width, a smaller copy: take the first that is not below the shown width times the phone's density. */
export function cdnImage(path: string, width?: MediaWidth): MediaImage {
  return { uri: cdnUrl(width ? sizedPath(path, width) : path), cache: 'force-cache' };
}
