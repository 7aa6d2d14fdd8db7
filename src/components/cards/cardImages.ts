import { CARD_FALLBACK_PORTRAITS, CARD_IMAGES } from '@/data/cards/media';
import { getOwnEntry } from '@/data/getOwnEntry';
import type { MediaWidth } from '@/data/media';
import { cdnImage, type MediaImageSource } from '@/services/media';

/** The picture of a card, or the portrait of its hero when the card has none. */
export function getCardImage(id: string, width?: MediaWidth): MediaImageSource | undefined {
  const path = getOwnEntry(CARD_IMAGES, id) ?? getOwnEntry(CARD_FALLBACK_PORTRAITS, id);
  return path === undefined ? undefined : cdnImage(path, width);
}

/** Bundled with the app, so that it appears without delay and offline. */
export const BUNDLED_CARD_BACK: number = require('../../../assets/images/card-back.webp');
