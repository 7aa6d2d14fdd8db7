/**
 * Connections between sites, heroes, artifacts, cards and missions, and suggestions for what to unlock next. No screen
 * uses them yet.
 */

import { ARTIFACT_DEFS, type ArtifactDef, COLLECTION_BONUS_XP } from '@/data/artifacts/definitions';
import { getCard } from '@/data/cards/catalogue';
import {
  ECOSYSTEM_MISSIONS,
  ECOSYSTEM_SERIES,
  ECOSYSTEM_XP,
  type EcosystemMission,
  type EcosystemSeries,
  isStampInEcosystem,
} from '@/data/ecosystem';
import { getOwnEntry } from '@/data/getOwnEntry';
import { HEROES } from '@/data/heroes';
import { HERO_SITE_MAP } from '@/data/heroes/sites';
import { getGroupById } from '@/data/sites/groups';
import { NTO_100, getSiteById } from '@/data/sites';

import { getArtifactsOfSite, isArtifactComplete } from './artifacts';

/** A site with everything that is connected with it. */
export interface PlaceNode {
  ntoId: number;
  nameBg: string;
  city: string;
  region: string;
  heroSlugs: string[];
  stamps: string[];
  badgeIds: string[];
  artifactSlugs: string[];
  cardIds: string[];
  missionIds: string[];
  /** All XP that can be earned at the site. */
  maxXP: number;
}

export interface HeroNode {
  slug: string;
  nameBg: string;
  era: string;
  placeIds: readonly number[];
  badgeIds: string[];
  artifactSlugs: string[];
  cardIds: readonly string[];
  bonusCardId: string | null;
  missionIds: string[];
  stampIds: string[];
  maxXP: number;
}

const { CHECKIN, FIRST_VISIT_BONUS, REVIEW, PHOTO, QUIZ, PLACE_TIER, HERO_BADGE } = ECOSYSTEM_XP;

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);
const sumRewards = (list: readonly { xpReward: number }[]) => sum(list.map((item) => item.xpReward));
const getStampId = (siteId: number) => `stamp-${siteId}`;
const getBadgeTiers = (sites: readonly number[]) =>
  HERO_BADGE.slice(0, sites.length).map((_, index) => index + 1);
const getHeroBadgeIds = (hero: string, sites: readonly number[]) =>
  getBadgeTiers(sites).map((tier) => `h-${hero}-${tier}`);

const cardsOfGroupSites = Object.values(ECOSYSTEM_SERIES).flatMap(({ unlockPlaces }) =>
  Object.entries(unlockPlaces).map(([card, group]) => ({ card, site: getGroupById(group)?.mainSiteId })),
);

function buildPlaceNodes(): ReadonlyMap<number, PlaceNode> {
  return new Map(
    NTO_100.map(({ id, name, city, region }) => {
      const heroes = Object.entries(HERO_SITE_MAP).filter(([, sites]) => sites.includes(id));
      const artifacts = getArtifactsOfSite(id);
      return [
        id,
        {
          ntoId: id,
          nameBg: name,
          city,
          region,
          heroSlugs: heroes.map(([hero]) => hero),
          stamps: isStampInEcosystem(id) ? [getStampId(id)] : [],
          badgeIds: heroes.flatMap(([hero, sites]) => getHeroBadgeIds(hero, sites)),
          artifactSlugs: artifacts.map((artifact) => artifact.slug),
          cardIds: cardsOfGroupSites.filter(({ site }) => site === id).map(({ card }) => card),
          missionIds: ECOSYSTEM_MISSIONS.filter((mission) => mission.placeIds.includes(id)).map(
            (mission) => mission.id,
          ),
          maxXP:
            CHECKIN + FIRST_VISIT_BONUS + REVIEW + PHOTO + 3 * QUIZ + sum(PLACE_TIER) + sumRewards(artifacts),
        },
      ];
    }),
  );
}

const getArtifactsOfHero = (hero: string) => ARTIFACT_DEFS.filter((artifact) => artifact.heroSlug === hero);
const getMissionsOfHero = (hero: string) => ECOSYSTEM_MISSIONS.filter((mission) => mission.heroSlug === hero);
const getArtifactsInCollection = (slug: string) =>
  ARTIFACT_DEFS.filter((artifact) => artifact.collectionSlug === slug);

const getCollections = (artifacts: readonly ArtifactDef[]): string[] => [
  ...new Set(artifacts.flatMap(({ collectionSlug }) => collectionSlug ?? [])),
];

const sumCollectionBonuses = (collections: readonly string[]) =>
  sum(collections.map((slug) => COLLECTION_BONUS_XP[slug] ?? 0));

const getVisitsXP = (sites: readonly number[]) => sites.length * (CHECKIN + FIRST_VISIT_BONUS);
const getBadgesXP = (sites: readonly number[]) => sum(HERO_BADGE.slice(0, sites.length));

function buildHeroNodes(): ReadonlyMap<string, HeroNode> {
  return new Map(
    HEROES.map(({ slug, nameBg, epochBg }) => {
      const sites = HERO_SITE_MAP[slug] ?? [];
      const artifacts = getArtifactsOfHero(slug);
      const series = ECOSYSTEM_SERIES[slug];
      const missions = ECOSYSTEM_MISSIONS.filter(
        (mission) => mission.heroSlug === slug || mission.placeIds.some((site) => sites.includes(site)),
      );
      const ownCollections = getCollections(artifacts).filter((collection) =>
        getArtifactsInCollection(collection).every((artifact) => artifact.heroSlug === slug),
      );
      return [
        slug,
        {
          slug,
          nameBg,
          era: epochBg,
          placeIds: sites,
          badgeIds: getHeroBadgeIds(slug, sites),
          artifactSlugs: artifacts.map((artifact) => artifact.slug),
          cardIds: series?.cardIds ?? [],
          bonusCardId: series?.bonusCardId ?? null,
          missionIds: missions.map((mission) => mission.id),
          stampIds: sites.filter(isStampInEcosystem).map(getStampId),
          maxXP:
            getVisitsXP(sites) +
            getBadgesXP(sites) +
            sumRewards(artifacts) +
            sumCollectionBonuses(ownCollections) +
            sumRewards(getMissionsOfHero(slug)),
        },
      ];
    }),
  );
}

/** Calls `build` on first use and keeps the result. */
function lazy<T>(build: () => T): () => T {
  let built: T | undefined;
  return () => (built ??= build());
}

export const getPlaceNodes = lazy(buildPlaceNodes);
export const getHeroNodes = lazy(buildHeroNodes);

export const getPlaceNode = (siteId: number): PlaceNode | undefined => getPlaceNodes().get(siteId);
export const getHeroNode = (slug: string): HeroNode | undefined => getHeroNodes().get(slug);

export function getPlaceConnections(siteId: number): {
  place: PlaceNode;
  heroes: HeroNode[];
  artifacts: ArtifactDef[];
  missions: EcosystemMission[];
} | null {
  const place = getPlaceNode(siteId);
  if (!place) return null;
  return {
    place,
    heroes: place.heroSlugs.flatMap((hero) => getHeroNode(hero) ?? []),
    artifacts: getArtifactsOfSite(siteId),
    missions: ECOSYSTEM_MISSIONS.filter((mission) => mission.placeIds.includes(siteId)),
  };
}

export function getHeroConnections(slug: string): {
  hero: HeroNode;
  places: PlaceNode[];
  artifacts: ArtifactDef[];
  missions: EcosystemMission[];
  series?: EcosystemSeries;
} | null {
  const hero = getHeroNode(slug);
  if (!hero) return null;
  return {
    hero,
    places: hero.placeIds.flatMap((site) => getPlaceNode(site) ?? []),
    artifacts: getArtifactsOfHero(slug),
    missions: getMissionsOfHero(slug),
    series: ECOSYSTEM_SERIES[slug],
  };
}

export interface HeroEcosystemXP {
  total: number;
  breakdown: Record<
    'visits' | 'badges' | 'artifacts' | 'collections' | 'missions' | 'placeAchievements',
    number
  >;
}

export function calculateHeroEcosystemXP(slug: string): HeroEcosystemXP {
  const sites = getHeroNode(slug)?.placeIds ?? [];
  const artifacts = sites.length ? getArtifactsOfHero(slug) : [];
  const breakdown = {
    visits: getVisitsXP(sites),
    badges: getBadgesXP(sites),
    artifacts: sumRewards(artifacts),
    collections: sumCollectionBonuses(getCollections(artifacts)),
    missions: sites.length ? sumRewards(getMissionsOfHero(slug)) : 0,
    placeAchievements: sites.length * sum(PLACE_TIER),
  };
  return { total: sum(Object.values(breakdown)), breakdown };
}

/** The player's progress that suggestions depend on. */
export interface EcosystemProgress {
  visitedIds: ReadonlySet<number>;
  earnedBadgeIds: ReadonlySet<string>;
  foundArtifactSlugs: ReadonlySet<string>;
  collectedCardIds: ReadonlySet<string>;
  completedMissionIds: ReadonlySet<string>;
}

/** Something to unlock next. A lower `priority` comes first. */
export interface EcosystemSuggestion {
  type: 'hero_tier' | 'artifact' | 'card' | 'mission' | 'stamp' | 'collection';
  priority: number;
  titleBg: string;
  descBg: string;
  targetId: string;
  requiredAction: string;
  xpReward: number;
}

const formatSiteNames = (sites: readonly number[]) =>
  sites.map((site) => getSiteById(site)?.name ?? `#${site}`).join(', ');
const formatVisitAction = (sites: readonly number[]) => `visit:${sites.join(',')}`;

function suggestTier(hero: string, progress: EcosystemProgress): EcosystemSuggestion[] {
  const sites = getOwnEntry(HERO_SITE_MAP, hero) ?? [];
  const left = sites.filter((site) => !progress.visitedIds.has(site));
  const visited = sites.length - left.length;
  const tier = getBadgeTiers(sites).find(
    (candidate) => visited < candidate && !progress.earnedBadgeIds.has(`h-${hero}-${candidate}`),
  );
  if (!tier) return [];
  const next = left.slice(0, tier - visited);
  return [
    {
      type: 'hero_tier',
      priority: next.length === 1 ? 1 : 2,
      titleBg: `Значка "${getHeroNode(hero)?.nameBg ?? hero}" ниво ${tier}`,
      descBg:
        next.length === 1
          ? `Остава ти само 1 място! Посети ${formatSiteNames(next)}`
          : `Посети още ${next.length} места: ${formatSiteNames(next)}`,
      targetId: `h-${hero}-${tier}`,
      requiredAction: formatVisitAction(next),
      xpReward: HERO_BADGE[tier - 1]!,
    },
  ];
}

function suggestArtifact(artifact: ArtifactDef, { visitedIds }: EcosystemProgress): EcosystemSuggestion {
  const { slug, nameBg, unlockType, placeIds, xpReward } = artifact;
  const left = placeIds.filter((site) => !visitedIds.has(site));
  let priority = 2;
  let descBg = `Посети и: ${formatSiteNames(left)}`;
  if (unlockType === 'checkin') {
    priority = 1;
    descBg = 'Чекини на това място за да го отключиш!';
  } else if (unlockType === 'random_drop') {
    priority = 4;
    descBg = 'Шанс за падане при всяко посещение!';
  } else if (isArtifactComplete(artifact, visitedIds)) {
    priority = 1;
    descBg = 'Изпълни всички условия!';
  }
  return {
    type: 'artifact',
    priority,
    titleBg: `Артефакт: ${nameBg}`,
    descBg,
    targetId: slug,
    requiredAction: unlockType,
    xpReward,
  };
}

const suggestCard = (cardId: string): EcosystemSuggestion => ({
  type: 'card',
  priority: 3,
  titleBg: `Карта: ${getCard(cardId)?.nameBg ?? cardId}`,
  descBg: 'Посети мястото и отговори на куиза',
  targetId: cardId,
  requiredAction: 'visit+quiz',
  xpReward: 0,
});

function suggestMission(mission: EcosystemMission, { visitedIds }: EcosystemProgress): EcosystemSuggestion[] {
  const { id, nameBg, placeIds, xpReward } = mission;
  const left = placeIds.filter((site) => !visitedIds.has(site));
  if (!left.length) return [];
  return [
    {
      type: 'mission',
      priority: left.length <= 2 ? 2 : 3,
      titleBg: `Мисия: ${nameBg}`,
      descBg:
        left.length === 1
          ? `Почти завършена! Остава: ${formatSiteNames(left)}`
          : `Посети още ${left.length} от ${placeIds.length} места: ${formatSiteNames(left)}`,
      targetId: id,
      requiredAction: formatVisitAction(left),
      xpReward,
    },
  ];
}

const byPriority = (a: EcosystemSuggestion, b: EcosystemSuggestion) => a.priority - b.priority;

export function getSuggestionsAfterVisit(siteId: number, progress: EcosystemProgress): EcosystemSuggestion[] {
  const connections = getPlaceConnections(siteId);
  if (!connections) return [];
  const { place, artifacts, missions } = connections;
  return [
    ...place.heroSlugs.flatMap((hero) => suggestTier(hero, progress)),
    ...artifacts
      .filter(({ slug }) => !progress.foundArtifactSlugs.has(slug))
      .map((artifact) => suggestArtifact(artifact, progress)),
    ...place.cardIds.filter((card) => !progress.collectedCardIds.has(card)).map(suggestCard),
    ...missions
      .filter(({ id }) => !progress.completedMissionIds.has(id))
      .flatMap((mission) => suggestMission(mission, progress)),
    ...place.stamps.map((stamp): EcosystemSuggestion => ({
      type: 'stamp',
      priority: 1,
      titleBg: `Печат: ${place.nameBg}`,
      descBg: 'Получихте печат за този обект!',
      targetId: stamp,
      requiredAction: 'collected',
      xpReward: 0,
    })),
  ].sort(byPriority);
}

function suggestCollection(slug: string, found: ReadonlySet<string>): EcosystemSuggestion[] {
  const pieces = getArtifactsInCollection(slug);
  const missing = pieces.filter((artifact) => !found.has(artifact.slug));
  if (!missing.length || missing.length === pieces.length) return [];
  return [
    {
      type: 'collection',
      priority: 1,
      titleBg: `Колекция: ${slug}`,
      descBg: `Остават ти: ${missing.map((artifact) => artifact.nameBg).join(', ')} (${pieces.length - missing.length}/${pieces.length})`,
      targetId: slug,
      requiredAction: 'collect_artifacts',
      xpReward: COLLECTION_BONUS_XP[slug] ?? 0,
    },
  ];
}

export function getHeroSuggestions(slug: string, progress: EcosystemProgress): EcosystemSuggestion[] {
  const hero = getHeroNode(slug);
  if (!hero) return [];
  const aroundSites = hero.placeIds.flatMap((site) => getSuggestionsAfterVisit(site, progress));
  // The list is reversed so that the first suggestion for a target stays in the map.
  const firstByTarget = new Map(aroundSites.map((item) => [item.targetId, item] as const).reverse());
  const unique = aroundSites.filter((item) => firstByTarget.get(item.targetId) === item);
  const collections = getCollections(getArtifactsOfHero(slug));
  return [
    ...unique,
    ...collections.flatMap((collection) => suggestCollection(collection, progress.foundArtifactSlugs)),
  ].sort(byPriority);
}

export const getBotevEcosystem = () => ({
  hero: getHeroNode('botev'),
  connections: getHeroConnections('botev'),
  xp: calculateHeroEcosystemXP('botev'),
});
