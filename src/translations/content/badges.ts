import type { TranslationTable } from './table';

/** Badges, in Russian only. */
export const badgesInRussian: TranslationTable = {};
