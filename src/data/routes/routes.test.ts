import { getRoutesForSite, HISTORICAL_ROUTES } from '@/data/routes';
import { NTO_100 } from '@/data/sites';
import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';
import type { HistoricalRoute, RouteStage } from './types';

const siteIds = new Set(NTO_100.map((site) => site.id));
const texts = (stage: RouteStage) => [
  stage.title,
  stage.subtitle,
  stage.description,
  ...stage.keyFacts,
  ...(stage.interactiveIdeas ?? []),
];
const checkLength = (text: string, min: number, max: number) =>
  listProblems({ [`${text.length} letters: ${text}`]: text.length < min || text.length > max });

function checkStage(stage: RouteStage, minDescription: number): string[] {
  return [
    ...checkLength(stage.subtitle, 5, 43),
    ...checkLength(stage.description, minDescription, 358),
    ...stage.keyFacts.flatMap((fact) => checkLength(fact, 14, 86)),
    ...texts(stage).flatMap((text) => findTypographyMistakes(text).map((mistake) => `${mistake}: ${text}`)),
    ...(stage.relatedSiteIds ?? []).filter((id) => !siteIds.has(id)).map((id) => `no site ${id}`),
  ];
}

function checkRoute(route: HistoricalRoute): string[] {
  const { id, stages, description, outcome } = route;
  const hasLongStages = ['levski-path', 'ilinden-preobrazhenie'].includes(id);
  const stageSiteIds = stages.map((stage) => stage.siteId);
  return [
    ...checkLength(description, 65, 120),
    ...checkLength(outcome, 17, 303),
    ...findTypographyMistakes(description),
    ...findTypographyMistakes(outcome),
    ...listProblems({
      'order of the stages': !stages.every((stage, index) => stage.order === index + 1),
      'sites of the stages': stageSiteIds.sort().join() !== [...route.siteIds].sort().join(),
    }),
    ...stages.flatMap((stage) =>
      checkStage(stage, hasLongStages ? 211 : 36).map((problem) => `${stage.order}: ${problem}`),
    ),
  ].map((problem) => `${id} ${problem}`);
}

test('each route has a stage for each of its sites, with texts of the right length', () => {
  expect(HISTORICAL_ROUTES.flatMap(checkRoute)).toEqual([]);
});

test('each stage has its own subtitle, except for four dates', () => {
  const subtitles = HISTORICAL_ROUTES.flatMap((route) => route.stages.map((stage) => stage.subtitle));
  const shared = subtitles.filter((subtitle, index) => subtitles.indexOf(subtitle) !== index);
  expect(shared.sort()).toEqual(['20 април 1876 г.', 'XI в.', 'XII в.', 'XVIII в.'].sort());
});

test.each([
  [103, ['april-uprising', 'levski-path', 'heroes-revolution']],
  [52, ['medieval-bulgaria', 'nature-wonders', 'bulgarian-tsars']],
  [212, ['monasteries']],
  [4, []],
])('finds the routes of site %i', (siteId, ids) => {
  expect(getRoutesForSite(siteId).map((route) => route.id)).toEqual(ids);
});
