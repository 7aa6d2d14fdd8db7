import {
  BATAK_BADGE,
  type CountedBadge,
  MONASTERY_BADGES,
  MONASTERY_SITE_IDS,
  POINTS_BADGES,
  REGION_BADGES,
  SECRET_BADGES,
  SECRET_DESCRIPTION,
  SITE_BADGES,
  VISIT_BADGES,
} from '@/data/badges/catalogue';
import type { BadgeType } from '@/data/badges/types';
import { HERO_CHALLENGES } from '@/data/heroes/challenges';
import { HERO_INFO, type HeroTierInfo } from '@/data/heroes/info';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { RARITY_CONFIG, type Rarity } from '@/data/rarity';
import type { RegionKey } from '@/data/regions';
import { ROUTE_HEADS } from '@/data/routes/heads';

import { getRegionSiteCount, hasVisitedAllInRegion } from './regions';
import { countVisited } from './visited';

export interface Badge {
  readonly id: string;
  readonly nameBg: string;
  readonly descBg: string;
  /** Secret badges show it in place of the description. */
  readonly hintBg?: string;
  readonly rarity: Rarity;
  readonly type: BadgeType;
  readonly regionKey?: RegionKey;
  readonly unlocked: boolean;
}

export interface BadgeInput {
  readonly visitedIds: ReadonlySet<number>;
  /** First visits, as ISO texts in UTC. */
  readonly visitTimestamps: Readonly<Record<number, string>>;
  readonly totalXP: number;
  readonly completedTasks: readonly {
    readonly siteId: number;
    readonly taskIndex: number;
    readonly taskType?: string;
  }[];
}

/** What several badges ask for is counted once a call. */
interface Progress extends BadgeInput {
  /** Completed tasks, as `taskKey` writes them. */
  tasks: ReadonlySet<number>;
  churches: number;
  photos: number;
  quizzes: number;
  days: number;
  busiestDay: number;
  earlyVisit: boolean;
}

type Condition = (progress: Progress) => boolean;

interface Entry {
  locked: Badge;
  unlocked: Badge;
  holds: Condition;
}

/** Both states of a badge are made when the file loads, so that a call only picks between them. */
const badge = (fields: Omit<Badge, 'unlocked'>, holds: Condition): Entry => ({
  locked: Object.freeze({ ...fields, unlocked: false }),
  unlocked: Object.freeze({ ...fields, unlocked: true }),
  holds,
});

const RARITIES = Object.keys(RARITY_CONFIG) as Rarity[];

type TaskPlace = Pick<BadgeInput['completedTasks'][number], 'siteId' | 'taskIndex'>;

/**
 * Where the store of mission tasks keeps a hero's challenge: beside the hero's first site, from 100 on. Heroes who share
 * that site have ten numbers each, or one photo would win the badges of all.
 */
export function challengeTask(hero: string, tier: number): TaskPlace {
  const siteId = HERO_SITE_MAP[hero]![0]!;
  const sharing = Object.keys(HERO_SITE_MAP).filter((one) => HERO_SITE_MAP[one]![0] === siteId);
  return { siteId, taskIndex: 99 + tier + 10 * sharing.indexOf(hero) };
}

export const isChallengeDone = (tasks: readonly TaskPlace[], hero: string, tier: number): boolean => {
  const { siteId, taskIndex } = challengeTask(hero, tier);
  return tasks.some((task) => task.siteId === siteId && task.taskIndex === taskIndex);
};

const taskKey = ({ siteId, taskIndex }: TaskPlace) => siteId * 1000 + taskIndex;

/** How many of its sites a tier of a hero with this many sites asks for. */
export const visitsForTier = (tier: number, sites: number): number =>
  tier === 1 ? 1 : Math.ceil((tier / 5) * sites);

const placesBg = (count: number) => `${count} ${count === 1 ? 'място' : 'места'}`;

function heroTier(hero: string, info: HeroTierInfo, sites: readonly number[], tier: number): Entry {
  const visits = visitsForTier(tier, sites.length);
  const challenge = HERO_CHALLENGES[hero]?.find((one) => one.tier === tier);
  const needsPhoto = challenge?.taskType === 'photo';
  const record = taskKey(challengeTask(hero, tier));
  return badge(
    {
      id: `h-${hero}-${tier}`,
      nameBg: info.tiers[tier - 1]!,
      descBg: challenge
        ? `${challenge.text} (+ посети ${placesBg(visits)})`
        : `Посети ${placesBg(visits)} на ${info.name}`,
      rarity: RARITIES[tier - 1]!,
      type: 'hero',
    },
    ({ visitedIds, tasks }) =>
      countVisited(visitedIds, sites) >= visits && (!needsPhoto || tasks.has(record)),
  );
}

const heroTiers = Object.entries(HERO_SITE_MAP).flatMap(([hero, sites]) => {
  const info = HERO_INFO[hero];
  return info ? [1, 2, 3, 4, 5].map((tier) => heroTier(hero, info, sites, tier)) : [];
});

const counted = (
  type: BadgeType,
  rows: readonly CountedBadge[],
  holds: (progress: Progress, value: number) => boolean,
): Entry[] =>
  rows.map(([id, nameBg, descBg, rarity, value]) =>
    badge({ id, nameBg, descBg, rarity, type }, (progress) => holds(progress, value)),
  );

const regions = REGION_BADGES.map(([id, nameBg, regionKey, tail]) =>
  badge(
    {
      id,
      nameBg,
      descBg: `Посети всички ${getRegionSiteCount(regionKey)} ${tail}`,
      rarity: 'legendary',
      type: 'region',
      regionKey,
    },
    ({ visitedIds }) => hasVisitedAllInRegion(visitedIds, regionKey),
  ),
);

const heroSites = Object.values(HERO_SITE_MAP);

const secretConditions: Record<(typeof SECRET_BADGES)[number][0], Condition> = {
  's-dawn': ({ earlyVisit }) => earlyVisit,
  's-rain': ({ completedTasks, visitedIds }) =>
    completedTasks.length > 0 ||
    ROUTE_HEADS.some((route) => route.siteIds.every((site) => visitedIds.has(site))),
  's-photo': ({ photos }) => photos >= 5,
  's-quiz': ({ quizzes }) => quizzes >= 5,
  's-speed': ({ busiestDay }) => busiestDay >= 5,
  's-week': ({ days }) => days >= 7,
  's-all-heroes': ({ visitedIds }) => heroSites.every((sites) => sites.some((site) => visitedIds.has(site))),
  // A treasure that nobody has found yet.
  's-easter': () => false,
};

const secrets = SECRET_BADGES.map(([id, nameBg, rarity, hintBg]) =>
  badge({ id, nameBg, descBg: SECRET_DESCRIPTION, hintBg, rarity, type: 'secret' }, secretConditions[id]),
);

const CATALOGUE: readonly Entry[] = [
  ...heroTiers,
  ...counted('visit', VISIT_BADGES, ({ visitedIds }, count) => visitedIds.size >= count),
  ...regions,
  ...counted('points', POINTS_BADGES, ({ totalXP }, points) => totalXP >= points),
  ...counted('visit', SITE_BADGES, ({ visitedIds }, site) => visitedIds.has(site)),
  ...counted('visit', MONASTERY_BADGES, ({ churches }, count) => churches >= count),
  ...counted('visit', [BATAK_BADGE], ({ visitedIds }, site) => visitedIds.has(site)),
  ...secrets,
];

export const TOTAL_BADGE_COUNT = CATALOGUE.length;

const EARLY_HOURS = [8, 9];

function tally(input: BadgeInput): Progress {
  let photos = 0;
  let quizzes = 0;
  for (const { taskType } of input.completedTasks) {
    if (taskType === 'photo') photos++;
    else if (taskType === 'quiz') quizzes++;
  }

  // Days are those of UTC, as stored; the early hours are those on the traveller's watch.
  const visitsOn = new Map<string, number>();
  let busiestDay = 0;
  let earlyVisit = false;
  for (const time of Object.values(input.visitTimestamps)) {
    // A damaged store can hold anything, and this runs each time the app starts.
    if (typeof time !== 'string') continue;
    const day = time.slice(0, 10);
    const visits = (visitsOn.get(day) ?? 0) + 1;
    visitsOn.set(day, visits);
    if (visits > busiestDay) busiestDay = visits;
    earlyVisit ||= EARLY_HOURS.includes(new Date(time).getHours());
  }

  return {
    ...input,
    tasks: new Set(input.completedTasks.map(taskKey)),
    churches: countVisited(input.visitedIds, MONASTERY_SITE_IDS),
    photos,
    quizzes,
    days: visitsOn.size,
    busiestDay,
    earlyVisit,
  };
}

/** Every badge of the app in its fixed order, each locked or unlocked by this progress. */
export function computeBadges(input: BadgeInput): Badge[] {
  const progress = tally(input);
  return CATALOGUE.map(({ locked, unlocked, holds }) => (holds(progress) ? unlocked : locked));
}
