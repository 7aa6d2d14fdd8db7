import { useMemo } from 'react';

import { HERO_CARDS } from '@/data/cards/catalogue';
import { HEROES } from '@/data/heroes';
import { computeBadges, TOTAL_BADGE_COUNT } from '@/rules/badges';
import { computeCollectedCards } from '@/rules/cards';
import { heroesWon } from '@/rules/heroes';
import { agreeing } from '@/rules/wording';
import { useBadgeInput } from '@/stores/progress/badgeInput';
import { type CollectionKey, POETRY_WORKS } from '@/stores/progress/collected';
import { useArtifactStore } from '@/stores/useArtifactStore';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useHeroStore } from '@/stores/useHeroStore';
import { useMythStore } from '@/stores/useMythStore';
import { useLanguageStore } from '@/translations/useLanguageStore';

export type CollectionCard = {
  key: CollectionKey;
  image: string;
  label: string;
  progress: string;
  /** Compared with the count seen at the last opening. */
  count: number;
  route: string;
};

const MYTH_TOTAL = 14 + 12 + 52;

/** The seven cards of the carousel, in the order of the ring. */
export function useCollection(): CollectionCard[] {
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
  const heroes = useMemo(() => heroesWon(visitedIds, revealed).size, [visitedIds, revealed]);
  const tasks = completedTasks.length;
  const found =
    myths.creatures_discovered.length + myths.items_discovered.length + myths.places_visited.length;

  return useMemo(() => {
    const card = (
      key: CollectionKey,
      image: string,
      label: string,
      count: number,
      progress: string,
      route: string,
    ) => ({
      key,
      image,
      label,
      count,
      progress,
      route,
    });
    const of = (count: number, all: number) => `${count} / ${all}`;
    return [
      card(
        'badges',
        'assets/images/ikons/znachki.webp',
        t.badgesLabel,
        badges,
        of(badges, TOTAL_BADGE_COUNT),
        '/(tabs)/badges',
      ),
      card(
        'cards',
        'assets/images/ikons/karti na geroite.webp',
        t.cardsLabel,
        cards,
        of(cards, HERO_CARDS.length),
        '/(tabs)/cards',
      ),
      card(
        'missions',
        'assets/images/ikons/misii.webp',
        t.missionsLabel,
        tasks,
        `${tasks} ${agreeing(t.tasks, tasks, locale)}`,
        '/(tabs)/missions',
      ),
      card(
        'heroes',
        'assets/images/ikons/geroj.webp',
        t.heroesLabel,
        heroes,
        of(heroes, HEROES.length),
        '/(tabs)/heroes',
      ),
      card(
        'myths',
        'assets/images/ikons/mitove.webp',
        t.mythsLabel,
        found,
        of(found, MYTH_TOTAL),
        '/(tabs)/myths',
      ),
      card(
        'poetry',
        'assets/images/ikons/poeziq.webp',
        t.poetryLabel,
        POETRY_WORKS,
        `${POETRY_WORKS} ${t.works}`,
        '/(tabs)/poetry',
      ),
      card(
        'ar-rewards',
        'assets/images/ikons/ar-nagradi.webp',
        t.arRewardsLabel,
        artifacts,
        `${artifacts} AR`,
        '/ar-view',
      ),
    ];
  }, [t, locale, badges, cards, tasks, heroes, found, artifacts]);
}
