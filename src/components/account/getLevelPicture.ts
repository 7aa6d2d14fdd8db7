import { getOwnEntry } from '@/data/getOwnEntry';
import { LEVEL_IMAGES } from '@/data/levelImages';
import type { MediaWidth } from '@/data/media';
import { cdnImage } from '@/services/media';

/** The pictures of the level skins are part of the app, so that they also show offline. */
const SKIN_PICTURES: Readonly<Record<string, number>> = {
  'assets/images/level/skins/warrior/level-1.webp': require('../../../assets/images/level/skins/warrior/level-1.webp'),
  'assets/images/level/skins/warrior/level-2.webp': require('../../../assets/images/level/skins/warrior/level-2.webp'),
  'assets/images/level/skins/warrior/level-3.webp': require('../../../assets/images/level/skins/warrior/level-3.webp'),
  'assets/images/level/skins/warrior/level-4.webp': require('../../../assets/images/level/skins/warrior/level-4.webp'),
  'assets/images/level/skins/warrior/level-5.webp': require('../../../assets/images/level/skins/warrior/level-5.webp'),
  'assets/images/level/skins/warrior/level-6.webp': require('../../../assets/images/level/skins/warrior/level-6.webp'),
  'assets/images/level/skins/warrior/level-7.webp': require('../../../assets/images/level/skins/warrior/level-7.webp'),
  'assets/images/level/skins/warrior/level-8.webp': require('../../../assets/images/level/skins/warrior/level-8.webp'),
  'assets/images/level/skins/warrior/level-9.webp': require('../../../assets/images/level/skins/warrior/level-9.webp'),
};

/** The picture of a level. `skinPath` is the path of the skin's picture for that level, if a skin is active. */
export const getLevelPicture = (level: number, skinPath?: string | null, width?: MediaWidth) =>
  getOwnEntry(SKIN_PICTURES, skinPath ?? '') ??
  cdnImage(getOwnEntry(LEVEL_IMAGES, String(level)) ?? LEVEL_IMAGES[1]!, width);
