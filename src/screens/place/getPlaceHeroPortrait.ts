import type { MediaWidth } from '@/data/media';
import { cdnImage } from '@/services/media';

export const getPlaceHeroPortrait = (slug: string, width: MediaWidth = 320) =>
  cdnImage(`assets/images/heroes/${slug}.webp`, width);
