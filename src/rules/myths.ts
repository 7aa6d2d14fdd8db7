import { CREATURES } from '@/data/myths/creatures';
import { MAGIC_ITEMS } from '@/data/myths/items';
import { MYSTICAL_PLACES } from '@/data/myths/places';

import type { MythProgress } from './mythProgress';

/** The places, items and creatures that these visits reveal. */
export function getMythsOfVisits(visitedIds: ReadonlySet<number>): MythProgress {
  const places = MYSTICAL_PLACES.filter((place) => visitedIds.has(place.ntoId));
  return {
    places_visited: places.map((place) => place.slug),
    items_discovered: places.flatMap((place) => place.magicItemSlug ?? []),
    creatures_discovered: CREATURES.filter((creature) =>
      creature.siteIds.some((site) => visitedIds.has(site)),
    ).map((creature) => creature.slug),
    legends_read: [],
  };
}

const allPlaces = MYSTICAL_PLACES.map((place) => place.slug);

export const COMPLETE_MYTH_PROGRESS: MythProgress = {
  creatures_discovered: CREATURES.map((creature) => creature.slug),
  items_discovered: MAGIC_ITEMS.map((item) => item.slug),
  places_visited: allPlaces,
  legends_read: allPlaces,
};
