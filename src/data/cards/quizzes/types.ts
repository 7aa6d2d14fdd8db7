export interface CardQuizQuestion {
  question: string;
  answers: [string, string, string, string];
  /** The index of the right answer in `answers`. */
  correctIndex: 0 | 1 | 2 | 3;
  /** Shown after the answer. */
  funFact?: string;
}

export type CardQuiz = CardQuizQuestion[];
