import { useMemo } from 'react';

import { useBalance } from '@/components/shop/useBalance';
import { allCards } from '@/rules/cards';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useSeen } from '@/stores/progress/useSeen';
import { useShopStore } from '@/stores/useShopStore';

/** What the cards screen knows of the player. */
export interface Shelf {
  cardIds: ReadonlySet<string>;
  /** Collected cards that have not been revealed yet. */
  newCardIds: ReadonlySet<string>;
  /** Points to spend. */
  balance: number;
}

export function useCardShelf(): Shelf {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const passedCardIds = useCardQuizStore((state) => state.passedCardIds);
  const purchasedCardIds = useShopStore((state) => state.purchasedCardIds);
  const { isNew } = useSeen('cards-seen-ids');
  const cardIds = useMemo(
    () => allCards(visitedIds, passedCardIds, purchasedCardIds),
    [visitedIds, passedCardIds, purchasedCardIds],
  );
  const balance = useBalance();
  return useMemo(
    () => ({ cardIds, newCardIds: new Set([...cardIds].filter(isNew)), balance }),
    [cardIds, isNew, balance],
  );
}
