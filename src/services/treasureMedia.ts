import { getDetailedModelPath, getSmallModelPath } from '@/data/artifacts/models';
import { CARD_SOUNDS } from '@/data/cards/media';
import { getOwnEntry } from '@/data/getOwnEntry';

import { cdnUrl } from './media';

const toUrl = (path: string | undefined) => path && cdnUrl(path);

/** The smaller model of an artifact, for the camera view. */
export const getModelUrl = (slug: string): string | undefined => toUrl(getSmallModelPath(slug));

/** The full model of an artifact, for the gallery. */
export const getArtifactModelUrl = (slug: string): string | undefined => toUrl(getDetailedModelPath(slug));

/** Null for myth cards, which have no sound. */
export function getCardSound(cardId: string): { uri: string } | null {
  const path = getOwnEntry(CARD_SOUNDS, cardId);
  return path ? { uri: cdnUrl(path) } : null;
}
