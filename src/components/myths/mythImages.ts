import type { PictureProps } from '@/components/ui/Picture.types';
import type { MediaWidth } from '@/data/media';
import { getOwnEntry } from '@/data/getOwnEntry';
import { cdnImage } from '@/services/media';

/** Bundled with the app, so that they are available offline. */
const BUNDLED_IMAGES: Readonly<Record<string, number>> = {
  'assets/images/myths/monster/cherniq-starec/cherniq-starec-glavna.webp': require('../../../assets/images/myths/monster/cherniq-starec/cherniq-starec-glavna.webp'),
  'assets/images/myths/monster/cherniq-starec/cherniq-starec.webp': require('../../../assets/images/myths/monster/cherniq-starec/cherniq-starec.webp'),
  'assets/images/myths/monster/nav/nav-banner.webp': require('../../../assets/images/myths/monster/nav/nav-banner.webp'),
  'assets/images/myths/monster/nav/nav-glavna.webp': require('../../../assets/images/myths/monster/nav/nav-glavna.webp'),
};

/** Placeholders for myths that the player has not discovered. */
export const UNDISCOVERED_MYTH_IMAGES = {
  place: require('../../../assets/images/myths/locked-mirror.webp') as number,
  creature: require('../../../assets/images/myths/locked-creature.webp') as number,
  item: require('../../../assets/images/myths/locked-item.webp') as number,
};

export const getMythImage = (path: string, width?: MediaWidth): PictureProps['source'] =>
  getOwnEntry(BUNDLED_IMAGES, path) ?? cdnImage(path, width);
