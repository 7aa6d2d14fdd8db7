import { createElement, useState } from 'react';

import { CardDrop, type CardDropProps } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import type { MythCard } from '@/data/myths/cards';
import { cdnImage } from '@/services/media';
import { useMythCardStore } from '@/stores/useMythCardStore';
import { useTc } from '@/translations/useTc';

type TurnProps = CardDropProps & { onTurned: () => void };

/** The reveal of a card, and what comes after it. */
const Turn = ({ onTurned, onComplete, ...card }: TurnProps) =>
  createElement(CardDrop, {
    ...card,
    onComplete: () => {
      onComplete?.();
      onTurned();
    },
  });

/** A myth card is turned over once, with a celebration and for points. From then on a press tells its story. */
export function useMythCards() {
  const [told, setTold] = useState<MythCard>();
  const tc = useTc();

  function press(card: MythCard) {
    const { turnedIds, turnOver } = useMythCardStore.getState();
    if (turnedIds.has(card.id)) return setTold(card);
    celebrate(Turn, {
      cardName: tc(card.name),
      cardTitle: '',
      cardType: 'hero',
      rarity: 'mythic',
      image: cdnImage(card.image!, 720),
      onTurned: () => {
        turnOver(card).catch((error: unknown) => console.warn('Myth card:', error));
        setTold(card);
      },
    });
  }
  return { told, press, close: () => setTold(undefined) };
}
