import type { TranslationTable } from './table';

/** Artifacts. */
export const artifactEras: TranslationTable = {};
export const artifactNames: TranslationTable = {};
export const artifactDescriptions: TranslationTable = {};
export const artifactLore: TranslationTable = {};
