import type { Rarity } from '../rarity';
import { BADGE_TYPE_IMAGES, REGION_BADGE_IMAGES } from './images';
import type { BadgeType } from './types';

type Pictured = { type: BadgeType; rarity: Rarity; regionKey?: string };

/** The picture of a badge by its family and rarity; a region has one of its own. */
export function badgePicture({ type, rarity, regionKey }: Pictured): string | undefined {
  if (type === 'region') return regionKey && REGION_BADGE_IMAGES[regionKey];
  return BADGE_TYPE_IMAGES[type][rarity];
}
