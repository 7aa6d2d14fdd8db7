import type { TranslationTable } from './table';

/** Names, titles and labels that many screens share. */
export const shortTexts: TranslationTable = {};
