import { useMemo } from 'react';

import { getHeroProgress, canRevealHero } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** What the player has done for a hero. */
export function useHeroState(slug: string) {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const areVisitsLoaded = useNTOVisitStore((state) => state.isLoaded);
  const areHeroesLoaded = useHeroStore((state) => state.isLoaded);
  const isReady = areVisitsLoaded && areHeroesLoaded;
  const isRevealed = useHeroStore((state) => state.revealed.has(slug));
  const isMet = canRevealHero(slug, visitedIds);
  return useMemo(
    () => ({
      /** The stored progress has loaded. */
      isReady,
      isMet,
      isUnlocked: isMet && isRevealed,
      visitedIds,
      ...getHeroProgress(slug, visitedIds),
    }),
    [slug, isReady, isMet, isRevealed, visitedIds],
  );
}

export type HeroState = ReturnType<typeof useHeroState>;
