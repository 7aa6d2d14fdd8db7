import type { TranslationTable } from './table';

/** Names, towns, descriptions, captions and page texts of the sites. */
export const ALL_NTO_CONTENT: TranslationTable = {};
