import { useMemo } from 'react';

import { heroProgress, isHeroMet } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** How far this player and a hero have come. */
export function useHero(slug: string) {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const visitsAreRead = useNTOVisitStore((state) => state.isLoaded);
  const heroesAreRead = useHeroStore((state) => state.isLoaded);
  const isReady = visitsAreRead && heroesAreRead;
  const isRevealed = useHeroStore((state) => state.revealed.has(slug));
  const isMet = isHeroMet(slug, visitedIds);
  return useMemo(
    () => ({
      /** The phone has said what it knows. */
      isReady,
      isMet,
      isUnlocked: isMet && isRevealed,
      visitedIds,
      ...heroProgress(slug, visitedIds),
    }),
    [slug, isReady, isMet, isRevealed, visitedIds],
  );
}

export type HeroState = ReturnType<typeof useHero>;
