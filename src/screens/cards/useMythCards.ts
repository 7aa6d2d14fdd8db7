import { createElement, useState } from 'react';

import { CardDrop, type CardDropProps } from '@/components/reveal';
import { celebrate } from '@/components/reveal/celebrate';
import type { MythCard } from '@/data/myths/cards';
import { cdnImage } from '@/services/media';
import { useMythCardStore } from '@/stores/useMythCardStore';
import { useTc } from '@/translations/useTc';

type MythCardRevealProps = CardDropProps & { onRevealed: () => void };

const MythCardReveal = ({ onRevealed, onComplete, ...card }: MythCardRevealProps) =>
  createElement(CardDrop, {
    ...card,
    onComplete: () => {
      onComplete?.();
      onRevealed();
    },
  });

/** The first press on a myth card celebrates it and pays XP. Every press opens its story. */
export function useMythCards() {
  const [shownStory, setShownStory] = useState<MythCard>();
  const tc = useTc();

  function press(card: MythCard) {
    const { flippedIds, flipCard } = useMythCardStore.getState();
    if (flippedIds.has(card.id)) return setShownStory(card);
    celebrate(MythCardReveal, {
      cardName: tc(card.name),
      cardTitle: '',
      cardType: 'hero',
      rarity: 'mythic',
      image: cdnImage(card.image!, 720),
      onRevealed: () => {
        flipCard(card).catch((error: unknown) => console.warn('Myth card:', error));
        setShownStory(card);
      },
    });
  }
  return { shownStory, press, close: () => setShownStory(undefined) };
}
