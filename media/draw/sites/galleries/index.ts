import { galleryViews as from1 } from './001-030';
import { galleryViews as from31 } from './031-060';
import { galleryViews as from61 } from './061-090';
import { galleryViews as from91 } from './091-110';
import { galleryViews as from111 } from './111-140';
import { galleryViews as from141 } from './141-170';
import { galleryViews as from171 } from './171-200';
import { galleryViews as from201 } from './201-219';
import type { GalleryViews } from './createView';

export type { ViewMotif } from './createView';

export const galleryMotifs: GalleryViews = {
  ...from1,
  ...from31,
  ...from61,
  ...from91,
  ...from111,
  ...from141,
  ...from171,
  ...from201,
};
