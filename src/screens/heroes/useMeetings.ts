import { useMemo } from 'react';

import { HEROES } from '@/data/heroes';
import { heroesWon, isHeroMet } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

export const heroBySlug = new Map(HEROES.map((hero) => [hero.slug, hero]));

/** Locked until the hero's own place is visited, then met, and revealed once the card is scratched away. */
export type Meeting = 'locked' | 'met' | 'revealed';

export function useMeetings() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const revealed = useHeroStore((state) => state.revealed);
  return useMemo(
    () => ({
      visitedIds,
      stateOf: (slug: string): Meeting =>
        !isHeroMet(slug, visitedIds) ? 'locked' : revealed.has(slug) ? 'revealed' : 'met',
      won: heroesWon(visitedIds, revealed).size,
    }),
    [visitedIds, revealed],
  );
}
