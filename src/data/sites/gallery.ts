import { rows as from1 } from './galleries/001-030';
import { rows as from31 } from './galleries/031-060';
import { rows as from61 } from './galleries/061-090';
import { rows as from91 } from './galleries/091-110';
import { rows as from111 } from './galleries/111-140';
import { rows as from141 } from './galleries/141-170';
import { rows as from171 } from './galleries/171-200';
import { rows as from201 } from './galleries/201-219';
import { getSiteFilePath } from './media';

export interface SiteGalleryItem {
  /** A path in the media set. */
  readonly image: string;
  readonly caption: string;
  /** Thumbnails show the top of the picture and not its middle. */
  readonly position?: 'top';
}

const ROWS = { ...from1, ...from31, ...from61, ...from91, ...from111, ...from141, ...from171, ...from201 };

/** The gallery pictures by site id. */
export const NTO_GALLERY: Readonly<Record<number, readonly SiteGalleryItem[]>> = Object.fromEntries(
  Object.entries(ROWS).map(([siteId, rows]) => [
    siteId,
    rows.map(([file, caption, position]) => ({
      image: getSiteFilePath(Number(siteId), file),
      caption,
      ...(position && { position }),
    })),
  ]),
);
