import { CARD_FALLBACK_PORTRAITS, CARD_IMAGES } from '@/data/cards/media';
import { entry } from '@/data/entry';
import type { MediaWidth } from '@/data/media';
import { cdnImage, type MediaImage } from '@/services/media';

/** The face of a card, or the portrait of its hero. */
export function getCardImage(id: string, width?: MediaWidth): MediaImage | undefined {
  const path = entry(CARD_IMAGES, id) ?? entry(CARD_FALLBACK_PORTRAITS, id);
  return path === undefined ? undefined : cdnImage(path, width);
}

/** Packed with the app: face-down cards lie there at once, also without a network. */
export const CARD_BACK: number = require('../../../assets/images/card-back.webp');
