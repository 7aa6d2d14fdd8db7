import type { IconName } from '@/data/icons';

export interface RouteBadge {
  name: string;
  icon: IconName;
}

/** A route without its long texts. */
export interface RouteSummary {
  /** Phones store it with the medals of the route, so it never changes. */
  id: string;
  name: string;
  icon: IconName;
  /** "#RRGGBB". Screens add an opacity to it. */
  color: string;
  period?: string;
  siteIds: number[];
  badge: RouteBadge;
}

export interface RouteStage {
  order: number;
  title: string;
  subtitle: string;
  siteId: number;
  description: string;
  keyFacts: string[];
  interactiveIdeas?: string[];
  relatedSiteIds?: number[];
}

/** The long texts of a route. */
export interface RouteDetails {
  description: string;
  outcome: string;
  stages: RouteStage[];
}

export interface HistoricalRoute extends RouteSummary, RouteDetails {}
