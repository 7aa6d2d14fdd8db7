import { getArtifactDef } from '@/data/artifacts/definitions';
import {
  GALLERY_ARTIFACTS,
  GALLERY_CREATURES,
  GALLERY_ROUTE_REWARDS,
  GALLERY_SCENES,
  GALLERY_UNIQUE_REWARDS,
  STARTER_ARTIFACTS,
  LAST_REWARD_VISITS,
  HIDDEN_ARTIFACTS,
  type RewardSites,
} from '@/data/artifacts/gallery';
import { getDetailedModelPath, ROUTE_REWARD_MODELS, UNIQUE_REWARD_MODELS } from '@/data/artifacts/models';
import { getOwnEntry } from '@/data/getOwnEntry';
import type { Rarity } from '@/data/rarity';
import { ROUTE_SUMMARIES } from '@/data/routes/summaries';

/** A 3D model in the gallery. Names and hints are in Bulgarian, `picture` and `model` are media paths. */
export interface GalleryItem {
  kind: 'artifact' | 'creature' | 'scene' | 'unique' | 'route';
  slug: string;
  nameBg: string;
  picture: string;
  model: string;
  won: boolean;
  /** Whether it can have a NEW mark, which stays until its section has been opened. */
  marked: boolean;
  rarity?: Rarity;
  hintBg?: string;
}

export interface GalleryProgress {
  foundSlugs: ReadonlySet<string>;
  visitedIds: ReadonlySet<number>;
  creatures: ReadonlySet<string>;
}

const RARITY_ORDER: Readonly<Record<Rarity, number>> = {
  common: 0,
  uncommon: 1,
  rare: 2,
  epic: 3,
  legendary: 4,
};

function getArtifacts({ foundSlugs, visitedIds }: GalleryProgress): GalleryItem[] {
  const createItem = (slug: string, nameBg: string, won: boolean): GalleryItem => {
    const later = getOwnEntry(HIDDEN_ARTIFACTS, slug);
    const shown = getOwnEntry(GALLERY_ARTIFACTS, slug);
    const rarity = shown?.rarity ?? getArtifactDef(slug)?.rarity ?? 'common';
    const { picture, model } = later ?? { picture: shown!.picture, model: getDetailedModelPath(slug)! };
    // Only artifacts found at a check-in are marked. The others appear together with their site.
    const marked = foundSlugs.has(slug);
    return { kind: 'artifact', slug, nameBg, picture, model, rarity, won, marked };
  };
  const isKnown = (slug: string) =>
    !!(getOwnEntry(HIDDEN_ARTIFACTS, slug) ?? getOwnEntry(GALLERY_ARTIFACTS, slug));
  const found = [...foundSlugs].filter(isKnown).map((slug) => {
    const name = getArtifactDef(slug)?.nameBg ?? getOwnEntry(GALLERY_ARTIFACTS, slug)?.nameBg;
    return name ? createItem(slug, name, true) : undefined;
  });
  const others = Object.entries(GALLERY_ARTIFACTS).map(([slug, { nameBg, siteId }]) => {
    if (!nameBg || foundSlugs.has(slug)) return undefined;
    const sites = [siteId, ...(getArtifactDef(slug)?.placeIds ?? [])];
    const won = STARTER_ARTIFACTS.includes(slug) || sites.some((site) => !!site && visitedIds.has(site));
    return createItem(slug, nameBg, won);
  });
  return [...found, ...others]
    .filter((item) => !!item)
    .sort((a, b) => RARITY_ORDER[a.rarity!] - RARITY_ORDER[b.rarity!]);
}

const getCreatures = (progress: GalleryProgress): GalleryItem[] =>
  GALLERY_CREATURES.map((creature) => {
    const won = progress.creatures.has(creature.slug);
    return { kind: 'creature', ...creature, won, marked: won };
  });

const getScenes = ({ visitedIds }: GalleryProgress): GalleryItem[] =>
  GALLERY_SCENES.map(({ siteId, ...scene }) => {
    const won = visitedIds.has(siteId);
    return { kind: 'scene', ...scene, model: getDetailedModelPath(scene.slug)!, won, marked: won };
  });

const getSitesOfRoute = (id: string) => ROUTE_SUMMARIES.find((route) => route.id === id)?.siteIds ?? [];

function getUniqueRewards({ visitedIds }: GalleryProgress): GalleryItem[] {
  const hasVisitedAll = ({ siteIds, routeId }: RewardSites) =>
    [...siteIds, ...getSitesOfRoute(routeId)].every((site) => visitedIds.has(site));
  const isGuardianUnlocked = () =>
    visitedIds.size >= LAST_REWARD_VISITS &&
    Object.values(GALLERY_UNIQUE_REWARDS).every(({ sites }) => !sites || hasVisitedAll(sites));
  return Object.entries(UNIQUE_REWARD_MODELS).map(([slug, model]) => {
    const { sites, ...reward } = GALLERY_UNIQUE_REWARDS[slug]!;
    const won = sites ? hasVisitedAll(sites) : isGuardianUnlocked();
    return { kind: 'unique', slug, ...reward, model, won, marked: won };
  });
}

const getRouteRewards = ({ visitedIds }: GalleryProgress): GalleryItem[] =>
  Object.entries(ROUTE_REWARD_MODELS).map(([slug, model]) => {
    const won = getSitesOfRoute(slug).every((site) => visitedIds.has(site));
    return { kind: 'route', slug, ...GALLERY_ROUTE_REWARDS[slug]!, model, won, marked: won };
  });

/** All models that can be viewed in 3D and in AR, in display order. */
export const getGalleryItems = (progress: GalleryProgress) => ({
  artifacts: getArtifacts(progress),
  creatures: getCreatures(progress),
  scenes: getScenes(progress),
  uniqueRewards: getUniqueRewards(progress),
  routeRewards: getRouteRewards(progress),
});
