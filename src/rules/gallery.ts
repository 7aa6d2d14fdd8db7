import { getArtifactDef } from '@/data/artifacts/definitions';
import {
  GALLERY_ARTIFACTS,
  GALLERY_CREATURES,
  GALLERY_ROUTE_REWARDS,
  GALLERY_SCENES,
  GALLERY_UNIQUE_REWARDS,
  GIVEN_ARTIFACTS,
  GUARDIAN_SITES,
  LATER_FINDS,
  type SitesOfReward,
} from '@/data/artifacts/gallery';
import { getArtifactModelPath, ROUTE_REWARD_MODELS, UNIQUE_REWARD_MODELS } from '@/data/artifacts/models';
import { entry } from '@/data/entry';
import type { Rarity } from '@/data/rarity';
import { ROUTE_HEADS } from '@/data/routes/heads';

/** One thing of the collection of models. Names, hints and pictures stand as the tables have them. */
export interface GalleryItem {
  kind: 'artifact' | 'creature' | 'scene' | 'unique' | 'route';
  slug: string;
  nameBg: string;
  picture: string;
  model: string;
  won: boolean;
  /** Carries a mark until its drawer has been opened. */
  marked: boolean;
  rarity?: Rarity;
  hintBg?: string;
}

export interface GalleryProgress {
  foundSlugs: ReadonlySet<string>;
  visitedIds: ReadonlySet<number>;
  creatures: ReadonlySet<string>;
}

const RANKS: Readonly<Record<Rarity, number>> = { common: 0, uncommon: 1, rare: 2, epic: 3, legendary: 4 };

function artifacts({ foundSlugs, visitedIds }: GalleryProgress): GalleryItem[] {
  const item = (slug: string, nameBg: string, won: boolean): GalleryItem => {
    const later = entry(LATER_FINDS, slug);
    const shown = entry(GALLERY_ARTIFACTS, slug);
    const rarity = shown?.rarity ?? getArtifactDef(slug)?.rarity ?? 'common';
    const { picture, model } = later ?? { picture: shown!.picture, model: getArtifactModelPath(slug)! };
    // Only what a check-in has brought is news; the rest is there with the place.
    const marked = foundSlugs.has(slug);
    return { kind: 'artifact', slug, nameBg, picture, model, rarity, won, marked };
  };
  const isKnown = (slug: string) => !!(entry(LATER_FINDS, slug) ?? entry(GALLERY_ARTIFACTS, slug));
  const found = [...foundSlugs].filter(isKnown).map((slug) => {
    const name = getArtifactDef(slug)?.nameBg ?? entry(GALLERY_ARTIFACTS, slug)?.nameBg;
    return name ? item(slug, name, true) : undefined;
  });
  const others = Object.entries(GALLERY_ARTIFACTS).map(([slug, { nameBg, siteId }]) => {
    if (!nameBg || foundSlugs.has(slug)) return undefined;
    const sites = [siteId, ...(getArtifactDef(slug)?.placeIds ?? [])];
    const won = GIVEN_ARTIFACTS.includes(slug) || sites.some((site) => !!site && visitedIds.has(site));
    return item(slug, nameBg, won);
  });
  return [...found, ...others]
    .filter((one) => !!one)
    .sort((one, other) => RANKS[one.rarity!] - RANKS[other.rarity!]);
}

const creatures = (progress: GalleryProgress): GalleryItem[] =>
  GALLERY_CREATURES.map((creature) => {
    const won = progress.creatures.has(creature.slug);
    return { kind: 'creature', ...creature, won, marked: won };
  });

const scenes = ({ visitedIds }: GalleryProgress): GalleryItem[] =>
  GALLERY_SCENES.map(({ siteId, ...scene }) => {
    const won = visitedIds.has(siteId);
    return { kind: 'scene', ...scene, model: getArtifactModelPath(scene.slug)!, won, marked: won };
  });

const sitesOfRoute = (id: string) => ROUTE_HEADS.find((route) => route.id === id)?.siteIds ?? [];

function uniqueRewards({ visitedIds }: GalleryProgress): GalleryItem[] {
  const isDone = ({ siteIds, routeId }: SitesOfReward) =>
    [...siteIds, ...sitesOfRoute(routeId)].every((site) => visitedIds.has(site));
  const isGuardian = () =>
    visitedIds.size >= GUARDIAN_SITES &&
    Object.values(GALLERY_UNIQUE_REWARDS).every(({ sites }) => !sites || isDone(sites));
  return Object.entries(UNIQUE_REWARD_MODELS).map(([slug, model]) => {
    const { sites, ...reward } = GALLERY_UNIQUE_REWARDS[slug]!;
    const won = sites ? isDone(sites) : isGuardian();
    return { kind: 'unique', slug, ...reward, model, won, marked: won };
  });
}

const routeRewards = ({ visitedIds }: GalleryProgress): GalleryItem[] =>
  Object.entries(ROUTE_REWARD_MODELS).map(([slug, model]) => {
    const won = sitesOfRoute(slug).every((site) => visitedIds.has(site));
    return { kind: 'route', slug, ...GALLERY_ROUTE_REWARDS[slug]!, model, won, marked: won };
  });

/** Everything that can be turned and set into the meadow, in the order in which it is shown. */
export const galleryItems = (progress: GalleryProgress) => ({
  artifacts: artifacts(progress),
  creatures: creatures(progress),
  scenes: scenes(progress),
  uniqueRewards: uniqueRewards(progress),
  routeRewards: routeRewards(progress),
});
