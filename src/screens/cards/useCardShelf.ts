import { useMemo } from 'react';

import { useBalance } from '@/components/shop/useBalance';
import { allCards } from '@/rules/cards';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useNTOVisitStore } from '@/stores/useNTOVisitStore';
import { useSeen } from '@/stores/useSeen';
import { useShopStore } from '@/stores/useShopStore';

/** What the cards screen knows of the player. */
export interface Shelf {
  cards: ReadonlySet<string>;
  /** Collected cards that have not been revealed yet. */
  fresh: ReadonlySet<string>;
  /** Points to spend. */
  balance: number;
}

export function useCardShelf(): Shelf {
  const visitedIds = useNTOVisitStore((state) => state.visitedIds);
  const passedCardIds = useCardQuizStore((state) => state.passedCardIds);
  const purchasedCardIds = useShopStore((state) => state.purchasedCardIds);
  const { isNew } = useSeen('cards-seen-ids');
  const cards = useMemo(
    () => allCards(visitedIds, passedCardIds, purchasedCardIds),
    [visitedIds, passedCardIds, purchasedCardIds],
  );
  const balance = useBalance();
  return useMemo(
    () => ({ cards, fresh: new Set([...cards].filter(isNew)), balance }),
    [cards, isNew, balance],
  );
}
