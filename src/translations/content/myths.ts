import type { TranslationTable } from './table';

/** Mystical places, creatures and magic items. */
export const mythPlaceNames: TranslationTable = {};
export const mythPlaceDescriptions: TranslationTable = {};
export const mythPlaceLongTexts: TranslationTable = {};
