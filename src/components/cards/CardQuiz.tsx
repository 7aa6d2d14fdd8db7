import { useEffect, useEffectEvent, useState } from 'react';

import type { HeroCard } from '@/data/cards/catalogue';
import type { CardQuiz as Questions } from '@/data/cards/quizzes/types';
import { passMark } from '@/rules/cards';
import { PATIENCE, withTimeout } from '@/services/tasks';
import { loadCardQuizzes } from '@/translations/stories';

import { CardQuizModal } from './CardQuizModal';

type Props = { card: HeroCard; name: string; onPass: () => void; onClose: () => void };

/** The quiz of a card. The questions of all cards are one large table, so they load when the first quiz opens. */
export function CardQuiz({ card, name, onPass, onClose }: Props) {
  const [questions, setQuestions] = useState<Questions>();
  const leave = useEffectEvent(onClose);
  useEffect(() => {
    let here = true;
    // A browser without a network asks for them for ever.
    withTimeout(PATIENCE, loadCardQuizzes()).then(
      (quizzes) => here && setQuestions(quizzes[card.id]),
      () => here && leave(),
    );
    return () => {
      here = false;
    };
  }, [card.id]);
  if (!questions) return null;
  return (
    <CardQuizModal
      cardName={name}
      rarity={card.rarity}
      questions={questions}
      minCorrect={passMark(card)}
      onPass={onPass}
      onClose={onClose}
    />
  );
}
