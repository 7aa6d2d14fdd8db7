import { useMemo } from 'react';

import { HERO_CARDS } from '@/data/cards/catalogue';
import { HEROES } from '@/data/heroes';
import { computeBadges, TOTAL_BADGE_COUNT } from '@/rules/badges';
import { computeCollectedCards } from '@/rules/cards';
import { getWonHeroSlugs } from '@/rules/heroes';
import { pluralize } from '@/rules/textFormat';
import { useBadgeInput } from '@/stores/progress/badgeInput';
import { type CollectionKey, POETRY_WORKS_TOTAL } from '@/stores/progress/collections';
import { useArtifactStore } from '@/stores/useArtifactStore';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useHeroStore } from '@/stores/useHeroStore';
import { useMythStore } from '@/stores/useMythStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

export type CollectionCardData = {
  key: CollectionKey;
  image: string;
  label: string;
  progress: string;
  /** The card is marked as new when this has grown since the player last opened it. */
  count: number;
  route: string;
};

const MYTH_TOTAL = 14 + 12 + 52;

/** The seven cards of the carousel, in the order of the ring. */
export function useCollectionCards(): CollectionCardData[] {
  const t = useLanguageStore((state) => state.t.home);
  const locale = useLanguageStore((state) => state.locale);
  const input = useBadgeInput();
  const { visitedIds, completedTasks } = input;
  const passedCardIds = useCardQuizStore((state) => state.passedCardIds);
  const myths = useMythStore((state) => state.userProgress);
  const artifacts = useArtifactStore((state) => state.foundSlugs.size);
  const revealed = useHeroStore((state) => state.revealed);
  const badges = useMemo(() => computeBadges(input).filter((badge) => badge.unlocked).length, [input]);
  const cards = useMemo(
    () => computeCollectedCards(visitedIds, passedCardIds).size,
    [visitedIds, passedCardIds],
  );
  const heroes = useMemo(() => getWonHeroSlugs(visitedIds, revealed).size, [visitedIds, revealed]);
  const tasks = completedTasks.length;
  const mythsFound =
    myths.creatures_discovered.length + myths.items_discovered.length + myths.places_visited.length;

  return useMemo(() => {
    const outOf = (count: number, total: number) => `${count} / ${total}`;
    return [
      {
        key: 'badges',
        image: 'assets/images/ikons/znachki.webp',
        label: t.badgesLabel,
        count: badges,
        progress: outOf(badges, TOTAL_BADGE_COUNT),
        route: '/(tabs)/badges',
      },
      {
        key: 'cards',
        image: 'assets/images/ikons/karti na geroite.webp',
        label: t.cardsLabel,
        count: cards,
        progress: outOf(cards, HERO_CARDS.length),
        route: '/(tabs)/cards',
      },
      {
        key: 'missions',
        image: 'assets/images/ikons/misii.webp',
        label: t.missionsLabel,
        count: tasks,
        progress: `${tasks} ${pluralize(t.tasks, tasks, locale)}`,
        route: '/(tabs)/missions',
      },
      {
        key: 'heroes',
        image: 'assets/images/ikons/geroj.webp',
        label: t.heroesLabel,
        count: heroes,
        progress: outOf(heroes, HEROES.length),
        route: '/(tabs)/heroes',
      },
      {
        key: 'myths',
        image: 'assets/images/ikons/mitove.webp',
        label: t.mythsLabel,
        count: mythsFound,
        progress: outOf(mythsFound, MYTH_TOTAL),
        route: '/(tabs)/myths',
      },
      {
        key: 'poetry',
        image: 'assets/images/ikons/poeziq.webp',
        label: t.poetryLabel,
        count: POETRY_WORKS_TOTAL,
        progress: `${POETRY_WORKS_TOTAL} ${t.works}`,
        route: '/(tabs)/poetry',
      },
      {
        key: 'ar-rewards',
        image: 'assets/images/ikons/ar-nagradi.webp',
        label: t.arRewardsLabel,
        count: artifacts,
        progress: `${artifacts} AR`,
        route: '/ar-view',
      },
    ];
  }, [t, locale, badges, cards, tasks, heroes, mythsFound, artifacts]);
}
