import { aprilUprising } from './april-uprising';
import { blackSeaOdyssey } from './black-sea-odyssey';
import { bulgarianTsars } from './bulgarian-tsars';
import { ROUTE_HEADS } from './heads';
import { heroesRevolution } from './heroes-revolution';
import { ilindenPreobrazhenie } from './ilinden-preobrazhenie';
import { levskiPath } from './levski-path';
import { liberationWar } from './liberation-war';
import { medievalBulgaria } from './medieval-bulgaria';
import { monasteries } from './monasteries';
import { natureWonders } from './nature-wonders';
import { revival } from './revival';
import { thracianHeritage } from './thracian-heritage';
import type { HistoricalRoute, RouteStory } from './types';

const STORIES: Record<string, RouteStory> = {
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

/** The routes with all their texts. Load this file when a screen needs the texts. Otherwise use `ROUTE_HEADS`. */
export const HISTORICAL_ROUTES: readonly HistoricalRoute[] = ROUTE_HEADS.map((head) => ({
  ...head,
  ...STORIES[head.id]!,
}));

export function getRoutesForSite(siteId: number): HistoricalRoute[] {
  return HISTORICAL_ROUTES.filter((route) => route.siteIds.includes(siteId));
}
