import { useMemo } from 'react';

import { HERO_UNLOCK_SITE } from '@/data/heroes/sites';
import { heroProgress } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** How far this player and a hero have come. */
export function useHero(slug: string) {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const visitsAreRead = useNTOVisitStore((state) => state.isLoaded);
  const heroesAreRead = useHeroStore((state) => state.isLoaded);
  const isReady = visitsAreRead && heroesAreRead;
  const isRevealed = useHeroStore((state) => state.revealed.has(slug));
  // One visit is enough here; the gallery of heroes asks for two.
  const isMet = visitedIds.has(HERO_UNLOCK_SITE[slug] ?? 0);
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
