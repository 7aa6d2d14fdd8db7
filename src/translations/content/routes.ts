import type { TranslationTable } from './table';

/** Historical routes and their stages. */
export const missionRouteNames: TranslationTable = {};
export const missionRouteDescs: TranslationTable = {};
export const missionBadges: TranslationTable = {};
export const missionOutcomes: TranslationTable = {};
export const missionStageTitles: TranslationTable = {};
export const missionStageSubtitles: TranslationTable = {};
