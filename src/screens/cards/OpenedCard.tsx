import { useMemo, useState } from 'react';

import { CardCarousel } from '@/components/cards/CardCarousel';
import { CardQuiz } from '@/components/cards/CardQuiz';
import { HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { markAsSeen } from '@/stores/progress/useNewItems';
import { useTc } from '@/translations/useTc';

import { BuyCardDialog } from './BuyCardDialog';
import { FinalCardPicture } from './FinalCardPicture';
import { FINAL_CARD_ID } from './FinalCard';
import { celebrateCard } from './celebrateCard';
import type { OpenedCardState } from './useCardPress';
import type { CardCollection } from './useCardCollection';

type Props = OpenedCardState & { collection: CardCollection; onClose: () => void };
type LayerProps = Pick<Props, 'card' | 'collection' | 'onClose'>;

/** The carousel, quiz or purchase that a press on a card has opened. */
export function OpenedCard({ layer, ...rest }: Props) {
  if (layer === 'purchase') return <BuyCardDialog {...rest} balance={rest.collection.balance} />;
  return layer === 'quiz' ? <OpenedQuiz {...rest} /> : <OpenedCarousel {...rest} />;
}

/** The dialog closes before the celebration starts. */
const DIALOG_CLOSING_MS = 300;

function OpenedQuiz({ card, onClose }: LayerProps) {
  const tc = useTc();
  const close = () => {
    onClose();
    if (useCardQuizStore.getState().hasPassed(card.id))
      setTimeout(() => celebrateCard(card), DIALOG_CLOSING_MS);
  };
  const pass = () => {
    void useCardQuizStore.getState().markPassed(card.id);
    markAsSeen('cards-seen-ids', [card.id]);
  };
  return <CardQuiz card={card} name={tc(card.nameBg)} onPass={pass} onClose={close} />;
}

function OpenedCarousel({ card, collection, onClose }: LayerProps) {
  const collectedCards = useMemo<readonly HeroCard[]>(
    () => HERO_CARDS.filter(({ id }) => collection.cardIds.has(id)),
    [collection.cardIds],
  );
  const [startIndex] = useState(() => Math.max(0, collectedCards.indexOf(card)));
  return (
    <CardCarousel cards={collectedCards} startIndex={startIndex} onClose={onClose}>
      {card.id === FINAL_CARD_ID && <FinalCardPicture />}
    </CardCarousel>
  );
}
