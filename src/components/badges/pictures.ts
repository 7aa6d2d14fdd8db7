import type { PictureSource } from '@/components/reveal';
import { SPECIAL_BADGE_IMAGES } from '@/data/badges/images';
import { badgePicture } from '@/data/badges/pictures';
import { entry } from '@/data/entry';
import { HERO_PORTRAITS } from '@/data/heroes/media';
import type { MediaWidth } from '@/data/media';
import type { Badge } from '@/rules/badges';
import { heroOfBadge } from '@/rules/badgeWays';
import { cdnImage } from '@/services/media';

/** These four also show without a network. */
const packed: Readonly<Record<string, number>> = {
  'site-batak': require('../../../assets/images/badges/batak-massacre.webp'),
  'monastery-master': require('../../../assets/images/badges/badge-monastery-master.webp'),
  'v-200': require('../../../assets/images/badges/badge-full-set-200.webp'),
  'p-50000': require('../../../assets/images/badges/badge-points-50000.webp'),
};

/** The face on a hero's badge. */
export function getBadgePortrait(badge: Badge, width?: MediaWidth): PictureSource | undefined {
  const path = entry(HERO_PORTRAITS, heroOfBadge(badge) ?? '');
  return path === undefined ? undefined : cdnImage(path, width);
}

/** The picture of a badge: its own, else that of its region, or of its family and rarity. */
export function getBadgeImage(badge: Badge, width?: MediaWidth): PictureSource {
  const path = entry(SPECIAL_BADGE_IMAGES, badge.id) ?? badgePicture(badge)!;
  return entry(packed, badge.id) ?? cdnImage(path, width);
}
