import { ROUTE_SUMMARIES } from '@/data/routes/summaries';
import { computeBadges } from '@/rules/badges';
import { getOwnedCards, computeCollectedCards } from '@/rules/cards';
import { getGalleryItems } from '@/rules/gallery';
import { getWonHeroSlugs } from '@/rules/heroes';
import { routeProgress } from '@/rules/medals';
import { POEMS_BY_AUTHOR, isPoemUnlocked, MYTHS_BY_CHARACTER } from '@/rules/poems';
import { useArtifactStore } from '@/stores/useArtifactStore';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useHeroStore } from '@/stores/useHeroStore';
import { useMythStore } from '@/stores/useMythStore';
import { useNTOMissionStore } from '@/stores/useNTOMissionStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useShopStore } from '@/stores/useShopStore';
import { useSongUnlockStore } from '@/stores/useSongUnlockStore';

import { getBadgeInput } from './badgeInput';

const getVisitedIds = () => useNTOVisitStore.getState().visitedIds;
const getPassedQuizzes = () => useCardQuizStore.getState().passedCardIds;

const getRoutes = () =>
  ROUTE_SUMMARIES.map((route) => ({ id: route.id, ...routeProgress(route.siteIds, getVisitedIds()) }));

/**
 * What the player has of each list that marks new items. After a sign-in, all of that is marked as seen: the player has
 * won it before, on another phone.
 */
export const COLLECTED_ID_GETTERS = {
  'badges-seen-ids': () =>
    computeBadges(getBadgeInput())
      .filter((badge) => badge.unlocked)
      .map((badge) => badge.id),
  'cards-seen-ids': () => [
    ...getOwnedCards(getVisitedIds(), getPassedQuizzes(), useShopStore.getState().purchasedCardIds),
  ],
  'ar-seen-slugs': () => {
    const { foundSlugs } = useArtifactStore.getState();
    const creatures = new Set(useMythStore.getState().userProgress.creatures_discovered);
    const items = Object.values(
      getGalleryItems({ foundSlugs, visitedIds: getVisitedIds(), creatures }),
    ).flat();
    return items.filter((item) => item.marked).map((item) => item.slug);
  },
  'seen-medals': () => getRoutes().flatMap(({ id, medals }) => medals.map((tier) => `${id}-${tier}`)),
  'dismissed-completed-missions': () =>
    getRoutes()
      .filter((route) => route.visited === route.sites)
      .map(({ id }) => id),
  'seen-poem-ids': () => {
    const groups = [...POEMS_BY_AUTHOR.values(), ...MYTHS_BY_CHARACTER.values()];
    const open = groups.flatMap((group) =>
      group.filter((poem, index) => isPoemUnlocked(poem, index, getVisitedIds(), group.length)),
    );
    return [...open.map((poem) => poem.id), ...useSongUnlockStore.getState().unlockedSongIds];
  },
};

export type CollectionKey = 'badges' | 'cards' | 'missions' | 'heroes' | 'myths' | 'poetry' | 'ar-rewards';

export const POETRY_WORKS_TOTAL = 43;

export function getCollectionCounts(): Record<CollectionKey, number> {
  const { creatures, items, places } = useMythStore.getState().discoveredCount();
  return {
    badges: COLLECTED_ID_GETTERS['badges-seen-ids']().length,
    // Without cards that were bought.
    cards: computeCollectedCards(getVisitedIds(), getPassedQuizzes()).size,
    missions: useNTOMissionStore.getState().completedTasks.length,
    heroes: getWonHeroSlugs(getVisitedIds(), useHeroStore.getState().revealed).size,
    myths: creatures + items + places,
    poetry: POETRY_WORKS_TOTAL,
    'ar-rewards': useArtifactStore.getState().foundSlugs.size,
  };
}
