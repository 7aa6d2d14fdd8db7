import { useCallback, useState } from 'react';

import { describeUnlockCondition } from '@/components/cards/describeUnlockCondition';
import type { HeroCard } from '@/data/cards/catalogue';
import { CARD_PRICES } from '@/data/shop';
import { appAlert } from '@/stores/useAlertStore';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { celebrateCard } from './celebrateCard';
import type { CardCollection } from './useCardCollection';

/** What a press has opened, and for which card. */
export type OpenedCardState = { layer: 'carousel' | 'purchase' | 'quiz'; card: HeroCard };

export function useCardPress({ cardIds, newCardIds }: CardCollection) {
  const [opened, setOpened] = useState<OpenedCardState>();
  const t = useLanguageStore((state) => state.t.cards);
  const tc = useTc();
  const press = useCallback(
    (card: HeroCard) => {
      const open = (layer: OpenedCardState['layer']) => setOpened({ layer, card });
      if (newCardIds.has(card.id)) celebrateCard(card);
      else if (cardIds.has(card.id)) open('carousel');
      else if (CARD_PRICES[card.rarity] !== undefined) open('purchase');
      else if (card.unlockCondition.type === 'quiz' && !useCardQuizStore.getState().hasPassed(card.id))
        open('quiz');
      else appAlert(tc(card.nameBg), describeUnlockCondition(card, t, tc));
    },
    [cardIds, newCardIds, t, tc],
  );
  return { opened, press, close: () => setOpened(undefined) };
}
