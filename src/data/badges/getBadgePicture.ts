import type { Rarity } from '../rarity';
import { BADGE_TYPE_IMAGES, REGION_BADGE_IMAGES } from './images';
import type { BadgeType } from './types';

type BadgeLook = { type: BadgeType; rarity: Rarity; regionKey?: string };

/** The picture for the type and rarity of a badge. Each region has a picture of its own. */
export function getBadgePicture({ type, rarity, regionKey }: BadgeLook): string | undefined {
  if (type === 'region') return regionKey && REGION_BADGE_IMAGES[regionKey];
  return BADGE_TYPE_IMAGES[type][rarity];
}
