import type { TranslationTable } from './table';

/** Hero biographies and what else the hero pages show. */
export const ALL_HERO_CONTENT: TranslationTable = {};
