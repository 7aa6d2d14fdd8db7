import type { GalleryViews } from './view';

export const views: GalleryViews = {};
