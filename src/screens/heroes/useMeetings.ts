import { useMemo } from 'react';

import { HEROES } from '@/data/heroes';
import { isHeroUnlocked } from '@/rules/heroes';
import { useHeroStore } from '@/stores/useHeroStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';

export const heroBySlug = new Map(HEROES.map((hero) => [hero.slug, hero]));

/** Locked until both required places are visited, then met, and revealed once the card is scratched away. */
export type Meeting = 'locked' | 'met' | 'revealed';

export function useMeetings() {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const revealed = useHeroStore((state) => state.revealed);
  return useMemo(
    () => ({
      visitedIds,
      stateOf: (slug: string): Meeting =>
        !isHeroUnlocked(slug, visitedIds) ? 'locked' : revealed.has(slug) ? 'revealed' : 'met',
    }),
    [visitedIds, revealed],
  );
}
