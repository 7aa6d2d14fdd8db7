import { aprilUprising } from './april-uprising';
import { blackSeaOdyssey } from './black-sea-odyssey';
import { bulgarianTsars } from './bulgarian-tsars';
import { ROUTE_SUMMARIES } from './summaries';
import { heroesRevolution } from './heroes-revolution';
import { ilindenPreobrazhenie } from './ilinden-preobrazhenie';
import { levskiPath } from './levski-path';
import { liberationWar } from './liberation-war';
import { medievalBulgaria } from './medieval-bulgaria';
import { monasteries } from './monasteries';
import { natureWonders } from './nature-wonders';
import { revival } from './revival';
import { thracianHeritage } from './thracian-heritage';
import type { HistoricalRoute, RouteDetails } from './types';

const STORIES: Record<string, RouteDetails> = {
  'april-uprising': aprilUprising,
  'levski-path': levskiPath,
  'heroes-revolution': heroesRevolution,
  'medieval-bulgaria': medievalBulgaria,
  monasteries,
  revival,
  'liberation-war': liberationWar,
  'thracian-heritage': thracianHeritage,
  'nature-wonders': natureWonders,
  'ilinden-preobrazhenie': ilindenPreobrazhenie,
  'bulgarian-tsars': bulgarianTsars,
  'black-sea-odyssey': blackSeaOdyssey,
};

/** The routes with all their texts. Load this file when a screen needs the texts. Otherwise use `ROUTE_SUMMARIES`. */
export const HISTORICAL_ROUTES: readonly HistoricalRoute[] = ROUTE_SUMMARIES.map((head) => ({
  ...head,
  ...STORIES[head.id]!,
}));

export function getRoutesForSite(siteId: number): HistoricalRoute[] {
  return HISTORICAL_ROUTES.filter((route) => route.siteIds.includes(siteId));
}
