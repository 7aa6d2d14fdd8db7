/*
 * Turns a media item into a picture by looking up a drawer for its kind, and keeps beside it the
 * encoding settings for some kinds.
 */
import type { MediaItemOf, PictureItem, PictureKind } from '../mediaItems';
import type { EncodingOptions, Picture } from './kit';
import { placeRenderers } from './placeRenderers';
import { collectibleRenderers } from './collectibleRenderers';

type Drawers = { [K in PictureKind]?: (item: MediaItemOf<K>) => Picture };

const drawers: Drawers = { ...placeRenderers, ...collectibleRenderers };

/** The saved width and the compression of each kind of picture. */
export const pictureEncodings: { [K in PictureKind]?: EncodingOptions } = {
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

export function renderPicture(item: PictureItem): Picture {
  // The cast is needed because each drawer takes only items of its own kind, and indexing by a
  // union of kinds cannot show that the two match.
  const drawer = drawers[item.kind] as ((item: PictureItem) => Picture) | undefined;
  if (!drawer) throw new Error(`Nobody draws a ${item.kind} yet`);
  return drawer(item);
}
