import { useMemo } from 'react';

import { getWonHeroSlugs, canRevealHero } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

/** Revealable once the site that unlocks the hero is visited, revealed once the card is scratched away. */
export type HeroStatus = 'locked' | 'revealable' | 'revealed';

export function useHeroStatuses() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const revealed = useHeroStore((state) => state.revealed);
  return useMemo(
    () => ({
      visitedIds,
      stateOf: (slug: string): HeroStatus => {
        if (!canRevealHero(slug, visitedIds)) return 'locked';
        return revealed.has(slug) ? 'revealed' : 'revealable';
      },
      won: getWonHeroSlugs(visitedIds, revealed).size,
    }),
    [visitedIds, revealed],
  );
}
