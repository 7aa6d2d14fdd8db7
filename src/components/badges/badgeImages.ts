import type { PictureSource } from '@/components/reveal';
import { SPECIAL_BADGE_IMAGES } from '@/data/badges/images';
import { getBadgePicture } from '@/data/badges/getBadgePicture';
import { getOwnEntry } from '@/data/getOwnEntry';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import type { MediaWidth } from '@/data/media';
import type { Badge } from '@/rules/badges';
import { getHeroOfBadge } from '@/rules/badgeProgress';
import { cdnImage } from '@/services/media';

/** Bundled with the app, so that they are available offline. */
const BUNDLED_IMAGES: Readonly<Record<string, number>> = {
  'site-batak': require('../../../assets/images/badges/batak-massacre.webp'),
  'monastery-master': require('../../../assets/images/badges/badge-monastery-master.webp'),
  'v-200': require('../../../assets/images/badges/badge-full-set-200.webp'),
  'p-50000': require('../../../assets/images/badges/badge-points-50000.webp'),
};

/** The hero's portrait for hero badges, undefined for others. */
export function getBadgePortrait(badge: Badge, width?: MediaWidth): PictureSource | undefined {
  const path = getOwnEntry(HERO_PORTRAITS, getHeroOfBadge(badge) ?? '');
  return path === undefined ? undefined : cdnImage(path, width);
}

/** The badge's own picture, or the one that badges of the same region, or type and rarity, share. */
export function getBadgeImage(badge: Badge, width?: MediaWidth): PictureSource {
  const path = getOwnEntry(SPECIAL_BADGE_IMAGES, badge.id) ?? getBadgePicture(badge)!;
  return getOwnEntry(BUNDLED_IMAGES, badge.id) ?? cdnImage(path, width);
}
