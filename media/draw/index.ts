import type { ItemOf, PictureItem, PictureKind } from '../items';
import type { Picture } from './kit';

export type Drawers = { [K in PictureKind]?: (item: ItemOf<K>) => Picture };

/** Who draws what: one line a kind. */
const drawers: Drawers = {};

export function draw(item: PictureItem): Picture {
  const drawer = drawers[item.kind] as ((item: PictureItem) => Picture) | undefined;
  if (!drawer) throw new Error(`Nobody draws a ${item.kind}`);
  return drawer(item);
}
