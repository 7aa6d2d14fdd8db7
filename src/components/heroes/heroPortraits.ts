import { HERO_PORTRAITS } from '@/data/heroes/media';
import type { MediaWidth } from '@/data/media';
import { cdnImage } from '@/services/media';

/** Shown for heroes that are not revealed yet, or that have no portrait. */
export const HERO_SILHOUETTE = require('../../../assets/images/heroes/hero-silhouette.webp') as number;

export const getHeroPortrait = (slug: string, width?: MediaWidth) => {
  const path = HERO_PORTRAITS[slug];
  return path ? cdnImage(path, width) : HERO_SILHOUETTE;
};
