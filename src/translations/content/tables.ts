import * as artifacts from './artifacts';
import { badgesInRussian } from './badges';
import * as cards from './cards';
import * as heroes from './heroes';
import * as poems from './poems';
import * as rewards from './rewards';
import * as routes from './routes';
import { shortTexts } from './shortTexts';
import { mergeTables, type TranslationTable } from './table';

/** Runs at its first call and keeps the result. */
function once(load: () => TranslationTable): () => TranslationTable {
  let kept: TranslationTable | undefined;
  return () => (kept ??= load());
}

/** What most screens need: names, titles, cards, poems, routes. The order decides which translation stands. */
export const core = once(() =>
  mergeTables(
    shortTexts,
    heroes.ALL_HERO_CONTENT,
    cards.cardNames,
    cards.cardTitles,
    cards.eraLabels,
    cards.cardTypeLabels,
    cards.rarityExtra,
    cards.seriesDescriptions,
    cards.cardAbilities,
    cards.mythContent,
    cards.cardLore,
    artifacts.artifactEras,
    artifacts.artifactNames,
    artifacts.artifactDescriptions,
    artifacts.artifactLore,
    poems.poetryTitles,
    poems.poetryAuthors,
    poems.poetryContexts,
    poems.poetryExcerpts,
    routes.missionRouteNames,
    routes.missionRouteDescs,
    routes.missionBadges,
    routes.missionOutcomes,
    routes.missionStageTitles,
    routes.missionStageSubtitles,
    poems.poetryFtA,
    poems.poetryFtB,
    poems.poetryFullText1c,
    poems.poetryFullText2,
    poems.poetryFullText3,
    rewards.rewardNames,
    rewards.rewardDescs,
    rewards.rewardLore,
    rewards.rewardEras,
    rewards.rewardConditions,
    rewards.digitalRewardNames,
    rewards.digitalRewardDescs,
    rewards.digitalCategoryLabels,
    rewards.digitalRarityLabels,
    badgesInRussian,
  ),
);

/** The pages of the sites, by far the largest table. */
export const sites = once(() =>
  mergeTables((require('./sites') as typeof import('./sites')).ALL_NTO_CONTENT),
);

/** The pages of mystical places, creatures and magic items. */
export const myths = once(() => {
  const { mythPlaceNames, mythPlaceDescriptions, mythPlaceLongTexts } =
    require('./myths') as typeof import('./myths');
  return mergeTables(mythPlaceNames, mythPlaceDescriptions, mythPlaceLongTexts);
});
