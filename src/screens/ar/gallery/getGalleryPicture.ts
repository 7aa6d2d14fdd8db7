import type { PictureProps } from '@/components/ui/Picture.types';
import { getOwnEntry } from '@/data/getOwnEntry';
import { cdnImage } from '@/services/media';

/** Shipped with the app, so that they show without a network. */
const bundledPictures: Readonly<Record<string, number>> = {
  'assets/images/Nagradi/UNIQUE-AR/oganqt-na-shipka.webp': require('../../../../assets/images/Nagradi/UNIQUE-AR/oganqt-na-shipka.webp'),
  'assets/images/Nagradi/UNIQUE-AR/pazitel-na-balgariq.webp': require('../../../../assets/images/Nagradi/UNIQUE-AR/pazitel-na-balgariq.webp'),
  'assets/images/Nagradi/UNIQUE-AR/tarnowska-korona.webp': require('../../../../assets/images/Nagradi/UNIQUE-AR/tarnowska-korona.webp'),
  'assets/images/Nagradi/UNIQUE-AR/tears-of-rila.webp': require('../../../../assets/images/Nagradi/UNIQUE-AR/tears-of-rila.webp'),
  'assets/images/Nagradi/UNIQUE-AR/zlatoto-na-trakite.webp': require('../../../../assets/images/Nagradi/UNIQUE-AR/zlatoto-na-trakite.webp'),
  'assets/images/artifacts/black-sea-odyssey.webp': require('../../../../assets/images/artifacts/black-sea-odyssey.webp'),
  'assets/images/artifacts/bulgarski-tsare.webp': require('../../../../assets/images/artifacts/bulgarski-tsare.webp'),
  'assets/images/artifacts/heroes-revolution.webp': require('../../../../assets/images/artifacts/heroes-revolution.webp'),
  'assets/images/artifacts/ilinden-preobrazhenie.webp': require('../../../../assets/images/artifacts/ilinden-preobrazhenie.webp'),
  'assets/images/artifacts/levski-apostol.webp': require('../../../../assets/images/artifacts/levski-apostol.webp'),
  'assets/images/artifacts/levski-path.webp': require('../../../../assets/images/artifacts/levski-path.webp'),
  'assets/images/artifacts/medieval-bulgaria.webp': require('../../../../assets/images/artifacts/medieval-bulgaria.webp'),
  'assets/images/artifacts/nature-wonders.webp': require('../../../../assets/images/artifacts/nature-wonders.webp'),
  'assets/images/artifacts/paisiy-hilendarski.webp': require('../../../../assets/images/artifacts/paisiy-hilendarski.webp'),
  'assets/images/artifacts/pametnik-shipka.webp': require('../../../../assets/images/artifacts/pametnik-shipka.webp'),
  'assets/images/artifacts/svetite-mesta.webp': require('../../../../assets/images/artifacts/svetite-mesta.webp'),
  'assets/images/artifacts/thracian-heritage.webp': require('../../../../assets/images/artifacts/thracian-heritage.webp'),
  'assets/images/artifacts/trakijski-voyn.webp': require('../../../../assets/images/artifacts/trakijski-voyn.webp'),
  'assets/images/myths/monster/cherniq-starec/cherniq-starec.webp': require('../../../../assets/images/myths/monster/cherniq-starec/cherniq-starec.webp'),
  'assets/images/myths/monster/nav/nav-banner.webp': require('../../../../assets/images/myths/monster/nav/nav-banner.webp'),
};

export const getGalleryPicture = (path: string): PictureProps['source'] =>
  getOwnEntry(bundledPictures, path) ?? cdnImage(path, 320);
