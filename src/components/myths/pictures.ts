import type { PictureProps } from '@/components/ui/Picture.types';
import type { MediaWidth } from '@/data/media';
import { entry } from '@/data/entry';
import { cdnImage } from '@/services/media';

/** These came with the app, and are there without a network. */
const packed: Readonly<Record<string, number>> = {
  'assets/images/myths/monster/cherniq-starec/cherniq-starec-glavna.webp': require('../../../assets/images/myths/monster/cherniq-starec/cherniq-starec-glavna.webp'),
  'assets/images/myths/monster/cherniq-starec/cherniq-starec.webp': require('../../../assets/images/myths/monster/cherniq-starec/cherniq-starec.webp'),
  'assets/images/myths/monster/nav/nav-banner.webp': require('../../../assets/images/myths/monster/nav/nav-banner.webp'),
  'assets/images/myths/monster/nav/nav-glavna.webp': require('../../../assets/images/myths/monster/nav/nav-glavna.webp'),
};

/** For what nobody has found yet. */
export const UNKNOWN = {
  place: require('../../../assets/images/myths/locked-mirror.webp') as number,
  creature: require('../../../assets/images/myths/locked-creature.webp') as number,
  item: require('../../../assets/images/myths/locked-item.webp') as number,
};

export const mythPicture = (path: string, width?: MediaWidth): PictureProps['source'] =>
  entry(packed, path) ?? cdnImage(path, width);
