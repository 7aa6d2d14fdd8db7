import { useMemo, useState } from 'react';

import { CardCarousel } from '@/components/cards/CardCarousel';
import { CardQuiz } from '@/components/cards/CardQuiz';
import { HERO_CARDS, type HeroCard } from '@/data/cards/catalogue';
import { useCardQuizStore } from '@/stores/useCardQuizStore';
import { markSeen } from '@/stores/progress/useSeen';
import { useTc } from '@/translations/useTc';

import { BuyCard } from './BuyCard';
import { EraComplete } from './EraComplete';
import { FINAL_CARD } from './FinalCard';
import { turnOver } from './turnOver';
import type { Opened } from './useCardPress';
import type { Shelf } from './useCardShelf';

type Props = Opened & { shelf: Shelf; onClose: () => void };
type LayerProps = Pick<Props, 'card' | 'shelf' | 'onClose'>;

/** What a press on a card has opened. */
export function OpenedCard({ layer, ...rest }: Props) {
  if (layer === 'purchase') return <BuyCard {...rest} balance={rest.shelf.balance} />;
  return layer === 'quiz' ? <Quiz {...rest} /> : <Carousel {...rest} />;
}

/** The dialog goes before the celebration comes. */
const PAUSE = 300;

function Quiz({ card, onClose }: LayerProps) {
  const tc = useTc();
  const close = () => {
    onClose();
    if (useCardQuizStore.getState().hasPassed(card.id)) setTimeout(() => turnOver(card), PAUSE);
  };
  const pass = () => {
    void useCardQuizStore.getState().markPassed(card.id);
    markSeen('cards-seen-ids', [card.id]);
  };
  return <CardQuiz card={card} name={tc(card.nameBg)} onPass={pass} onClose={close} />;
}

function Carousel({ card, shelf, onClose }: LayerProps) {
  const owned = useMemo<readonly HeroCard[]>(
    () => HERO_CARDS.filter(({ id }) => shelf.cards.has(id)),
    [shelf.cards],
  );
  const [start] = useState(() => Math.max(0, owned.indexOf(card)));
  return (
    <CardCarousel cards={owned} startIndex={start} onClose={onClose}>
      {card.id === FINAL_CARD && <EraComplete />}
    </CardCarousel>
  );
}
