export interface CardQuizQuestion {
  question: string;
  answers: [string, string, string, string];
  /** Place of the right answer in `answers`. */
  correctIndex: 0 | 1 | 2 | 3;
  /** Shown once the question has been answered. */
  funFact?: string;
}

export type CardQuiz = CardQuizQuestion[];
