import { XP_REWARDS, type Level } from '@/data/levels';
import { MYSTICAL_PLACES, type MysticalPlace } from '@/data/myths/places';
import { NTO_100, type NTOSite } from '@/data/sites';

import { distanceMetres, type Position } from '../distance';
import { getLevelForXP, getNextLevel, getXPToNextLevel, type LevelProgress } from '../levels';

/** With the way there in kilometres, as the crow flies. */
export type SiteNearby = NTOSite & { readonly distance: number };

export type TimeOfDay = 'morning' | 'afternoon' | 'evening' | 'night';

/** What the guide knows of the traveller at this moment. */
export interface NavigatorContext {
  location: Position | null;
  /** The five nearest that have not been visited. */
  nearestSites: SiteNearby[];
  /** The nearest of them, when the traveller is at it, or nearly there. */
  arrivingSite?: SiteNearby;
  approachingSite?: SiteNearby;
  /** The site one stands at, visited or not. */
  currentSite?: SiteNearby;
  currentCity?: string;
  currentRegion?: string;
  timeOfDay: TimeOfDay;
  visitedIds: ReadonlySet<number>;
  totalXP: number;
  level: Level;
  /** Undefined at the top. */
  xpToNext?: LevelProgress;
  dailyVisitsToday: number;
  dailyTarget: number;
  dailyClaimed: boolean;
  nearbyMyth?: MysticalPlace;
}

export interface PlayerState {
  location: Position | null;
  visitedIds: ReadonlySet<number>;
  totalXP?: number;
  dailyVisitsToday?: number;
  dailyClaimed?: boolean;
}

const ARRIVING = 0.2;
const APPROACHING = 0.5;
/** Farther from any site the traveller is in no town that the guide knows. */
const IN_TOWN = 30;

export const kmBetween = (from: Position, to: Position): number => distanceMetres(from, to) / 1000;

export function getNearestSites(
  from: Position,
  count: number,
  without: ReadonlySet<number> = new Set(),
): SiteNearby[] {
  return NTO_100.filter(({ id }) => !without.has(id))
    .map((site) => ({ ...site, distance: kmBetween(from, site) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, count);
}

/** From each place to the nearest of those that are left. */
export function planRoute<Place extends Position>(from: Position, places: readonly Place[]): Place[] {
  const left = [...places];
  const route: Place[] = [];
  for (let here = from; left.length; here = route.at(-1)!) {
    const ways = left.map((place) => kmBetween(here, place));
    route.push(...left.splice(ways.indexOf(Math.min(...ways)), 1));
  }
  return route;
}

/** The town of the nearest site, visited or not. */
export function findCurrentCity(from: Position): SiteNearby | undefined {
  const [nearest] = getNearestSites(from, 1);
  return nearest && nearest.distance < IN_TOWN ? nearest : undefined;
}

export const getMythAtSite = (siteId: number): MysticalPlace | undefined =>
  MYSTICAL_PLACES.find(({ ntoId }) => ntoId === siteId);

export function getTimeOfDay(hour: number): TimeOfDay {
  if (hour < 5 || hour > 20) return 'night';
  return hour < 12 ? 'morning' : hour < 17 ? 'afternoon' : 'evening';
}

export function buildNavigatorContext(traveller: PlayerState, now: Date): NavigatorContext {
  const { location, visitedIds, totalXP = 0, dailyVisitsToday = 0, dailyClaimed = false } = traveller;
  const nearestSites = location ? getNearestSites(location, 5, visitedIds) : [];
  const [nearest] = nearestSites;
  const town = location ? findCurrentCity(location) : undefined;
  const level = getLevelForXP(totalXP);
  return {
    location,
    nearestSites,
    arrivingSite: nearest && nearest.distance < ARRIVING ? nearest : undefined,
    approachingSite:
      nearest && nearest.distance >= ARRIVING && nearest.distance < APPROACHING ? nearest : undefined,
    currentSite: town && town.distance < APPROACHING ? town : undefined,
    currentCity: town?.city,
    currentRegion: town?.region,
    timeOfDay: getTimeOfDay(now.getHours()),
    visitedIds,
    totalXP,
    level,
    xpToNext: getNextLevel(level) && getXPToNextLevel(totalXP),
    dailyVisitsToday,
    dailyTarget: XP_REWARDS.DAILY_CHALLENGE_TARGET,
    dailyClaimed,
    nearbyMyth: nearestSites.slice(0, 3).flatMap(({ id }) => getMythAtSite(id) ?? [])[0],
  };
}
