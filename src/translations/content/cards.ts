import type { TranslationTable } from './table';

/** Hero cards, their series and eras, and the myth cards. */
export const cardNames: TranslationTable = {};
export const cardTitles: TranslationTable = {};
export const eraLabels: TranslationTable = {};
export const cardTypeLabels: TranslationTable = {};
export const rarityExtra: TranslationTable = {};
export const seriesDescriptions: TranslationTable = {};
export const cardAbilities: TranslationTable = {};
export const mythContent: TranslationTable = {};
export const cardLore: TranslationTable = {};
