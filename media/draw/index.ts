import type { ItemOf, PictureItem, PictureKind } from '../items';
import type { Encoding, Picture } from './kit';
import { places } from './places';
import { prizes } from './prizes';

type Drawers = { [K in PictureKind]?: (item: ItemOf<K>) => Picture };

const drawers: Drawers = { ...places, ...prizes };

/** The saved width and the compression of each kind of picture. */
export const encodings: { [K in PictureKind]?: Encoding } = {
  stamp: { alphaQuality: 50 },
  mythStamp: { alphaQuality: 50 },
  landscape: { width: 1080, quality: 74 },
  mythPlace: { width: 800, quality: 74 },
  scene: { width: 1080, quality: 74 },
  card: { width: 560, quality: 68 },
  cardBack: { width: 560, quality: 68 },
  artifact: { quality: 74 },
  creature: { quality: 72 },
  object: { quality: 66 },
};

export function draw(item: PictureItem): Picture {
  const drawer = drawers[item.kind] as ((item: PictureItem) => Picture) | undefined;
  if (!drawer) throw new Error(`Nobody draws a ${item.kind} yet`);
  return drawer(item);
}
