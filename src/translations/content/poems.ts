import type { TranslationTable } from './table';

/** Poems, songs and tales: what surrounds them, then their whole texts. */
export const poetryTitles: TranslationTable = {};
export const poetryAuthors: TranslationTable = {};
export const poetryContexts: TranslationTable = {};
export const poetryExcerpts: TranslationTable = {};
export const poetryFtA: TranslationTable = {};
export const poetryFtB: TranslationTable = {};
export const poetryFullText1c: TranslationTable = {};
export const poetryFullText2: TranslationTable = {};
export const poetryFullText3: TranslationTable = {};
