import type { TranslationTable } from './table';

/** Unique rewards of the AR gallery and digital rewards. */
export const rewardNames: TranslationTable = {};
export const rewardDescs: TranslationTable = {};
export const rewardLore: TranslationTable = {};
export const rewardEras: TranslationTable = {};
export const rewardConditions: TranslationTable = {};
export const digitalRewardNames: TranslationTable = {};
export const digitalRewardDescs: TranslationTable = {};
export const digitalCategoryLabels: TranslationTable = {};
export const digitalRarityLabels: TranslationTable = {};
