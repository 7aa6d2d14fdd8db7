import type { PlaceTale } from './types';

type Tale = () => Promise<{ tale: PlaceTale }>;

/** What is told about the mystical places, one file a place, each loaded when its page opens. */
export const PLACE_TALES: Readonly<Record<string, Tale>> = {
  'dyavolsko-garlo': () => import('./dyavolsko-garlo'),
  perperikon: () => import('./perperikon'),
  belinatash: () => import('./belinatash'),
  'pobiti-kamani': () => import('./pobiti-kamani'),
  'karadzhov-kamak': () => import('./karadzhov-kamak'),
  'nos-kaliakra': () => import('./nos-kaliakra'),
  'tsarevets-taen': () => import('./tsarevets-taen'),
  'rupite-vanga': () => import('./rupite-vanga'),
};
