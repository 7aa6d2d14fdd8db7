import { useMemo } from 'react';

import { usePointsBalance } from '@/components/shop/usePointsBalance';
import { getOwnedCards } from '@/rules/cards';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useNewItems } from '@/stores/progress/useNewItems';
import { useShopStore } from '@/stores/useShopStore';

/** The player's cards and points, for the cards screen. */
export interface CardCollection {
  cardIds: ReadonlySet<string>;
  /** Collected cards that have not been revealed yet. */
  newCardIds: ReadonlySet<string>;
  /** Points to spend. */
  balance: number;
}

export function useCardCollection(): CardCollection {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const passedCardIds = useCardQuizStore((state) => state.passedCardIds);
  const purchasedCardIds = useShopStore((state) => state.purchasedCardIds);
  const { isNew } = useNewItems('cards-seen-ids');
  const cardIds = useMemo(
    () => getOwnedCards(visitedIds, passedCardIds, purchasedCardIds),
    [visitedIds, passedCardIds, purchasedCardIds],
  );
  const balance = usePointsBalance();
  return useMemo(
    () => ({ cardIds, newCardIds: new Set([...cardIds].filter(isNew)), balance }),
    [cardIds, isNew, balance],
  );
}
