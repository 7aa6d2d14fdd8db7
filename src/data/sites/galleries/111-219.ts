import type { GalleryRows } from './rows';

export const rows: GalleryRows = {};
