import { views as from1 } from './001-030';
import { views as from31 } from './031-060';
import { views as from61 } from './061-090';
import { views as from91 } from './091-110';
import { views as from111 } from './111-140';
import { views as from141 } from './141-170';
import { views as from171 } from './171-200';
import { views as from201 } from './201-219';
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
