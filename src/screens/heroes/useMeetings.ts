import { useMemo } from 'react';

import { HEROES } from '@/data/heroes';
import { heroesWon, isHeroMet } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

export const heroBySlug = new Map(HEROES.map((hero) => [hero.slug, hero]));

/** Revealable once the site that unlocks the hero is visited, revealed once the card is scratched away. */
export type Meeting = 'locked' | 'revealable' | 'revealed';

export function useMeetings() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const revealed = useHeroStore((state) => state.revealed);
  return useMemo(
    () => ({
      visitedIds,
      stateOf: (slug: string): Meeting => {
        if (!isHeroMet(slug, visitedIds)) return 'locked';
        return revealed.has(slug) ? 'revealed' : 'revealable';
      },
      won: heroesWon(visitedIds, revealed).size,
    }),
    [visitedIds, revealed],
  );
}
