import { entry } from '@/data/entry';
import { LEVEL_IMAGES } from '@/data/levelImages';
import type { MediaWidth } from '@/data/media';
import { cdnImage } from '@/services/media';

/** Skins that were bought show without a network too: their pictures are packed with the app. */
const skins: Readonly<Record<string, number>> = {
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

/** The figure of a level, or the one that a skin has in its place. */
export const levelPicture = (level: number, skin?: string | null, width?: MediaWidth) =>
  entry(skins, skin ?? '') ?? cdnImage(entry(LEVEL_IMAGES, String(level)) ?? LEVEL_IMAGES[1]!, width);
