import { useEffect, useEffectEvent, useState } from 'react';

import type { HeroCard } from '@/data/cards/catalogue';
import type { CardQuiz as Questions } from '@/data/cards/quizzes/types';
import { getRequiredCorrectAnswers } from '@/rules/cards';
import { LOADING_TIMEOUT_MS, withTimeout } from '@/services/tasks';
import { loadCardQuizzes } from '@/translations/loadContent';

import { CardQuizModal } from './CardQuizModal';

type Props = { card: HeroCard; name: string; onPass: () => void; onClose: () => void };

/** Loads the questions of a card's quiz. The questions of all cards are in one large file, which loads on first use. */
export function CardQuiz({ card, name, onPass, onClose }: Props) {
  const [questions, setQuestions] = useState<Questions>();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    let isMounted = true;
    // Without a network, `import()` never finishes in some browsers.
    withTimeout(LOADING_TIMEOUT_MS, loadCardQuizzes()).then(
      (quizzes) => isMounted && setQuestions(quizzes[card.id]),
      () => isMounted && close(),
    );
    return () => {
      isMounted = false;
    };
  }, [card.id]);
  if (!questions) return null;
  return (
    <CardQuizModal
      cardName={name}
      rarity={card.rarity}
      questions={questions}
      minCorrect={getRequiredCorrectAnswers(card)}
      onPass={onPass}
      onClose={onClose}
    />
  );
}
