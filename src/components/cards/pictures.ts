import { CARD_BACK_IMAGE, CARD_FALLBACK_PORTRAITS, CARD_IMAGES } from '@/data/cards/media';
import { entry } from '@/data/entry';
import type { MediaWidth } from '@/data/media';
import { cdnImage, type MediaImage } from '@/services/media';

/** The face of a card, or the portrait of its hero. */
export function getCardImage(id: string, width?: MediaWidth): MediaImage | undefined {
  const path = entry(CARD_IMAGES, id) ?? entry(CARD_FALLBACK_PORTRAITS, id);
  return path === undefined ? undefined : cdnImage(path, width);
}

export const CARD_BACK = { small: cdnImage(CARD_BACK_IMAGE, 160), large: cdnImage(CARD_BACK_IMAGE, 320) };
