import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';
import { CARD_NAMES } from '../names';
import { CARD_QUIZ_LENGTHS } from './counts';
import { CARD_QUIZZES } from './index';
import type { CardQuizQuestion } from './types';

const questions = Object.entries(CARD_QUIZZES).flatMap(([id, quiz]) =>
  quiz.map((question, index) => ({ ...question, position: `${id} ${index + 1}` })),
);

const hasLength = (text: string, min: number, max: number) => text.length >= min && text.length <= max;

function findProblems({ question, answers, funFact }: CardQuizQuestion): string[] {
  return [
    ...[question, ...answers, funFact ?? ''].flatMap(findTypographyMistakes),
    ...listProblems({
      question: !hasLength(question, 14, 79) || !question.endsWith('?'),
      'answer length': !answers.every((answer) => hasLength(answer, 1, 74)),
      'same answer twice': new Set(answers).size !== 4,
      'fact length': funFact !== undefined && !hasLength(funFact, 36, 158),
    }),
  ];
}

test('questions, answers and facts have the right length and typography', () => {
  const problems = questions.flatMap((question) =>
    findProblems(question).map((problem) => `${question.position}: ${problem}`),
  );
  expect(problems).toEqual([]);
});

test('CARD_QUIZ_LENGTHS has the number of questions of each quiz', () => {
  const lengths = Object.entries(CARD_QUIZZES).map(([id, quiz]) => [id, quiz.length]);
  expect(Object.fromEntries(lengths)).toEqual(CARD_QUIZ_LENGTHS);
  expect(Object.keys(CARD_QUIZZES).filter((id) => !(id in CARD_NAMES))).toEqual([]);
  expect([lengths.length, questions.length]).toEqual([73, 363]);
});

test('the indexes of the right answers and the number of facts stay the same', () => {
  const counts = [0, 1, 2, 3].map((index) => questions.filter((q) => q.correctIndex === index).length);
  expect(counts).toEqual([29, 249, 78, 7]);
  expect(questions.filter((q) => q.funFact)).toHaveLength(196);
});

test('the right answer is mostly not the longest one, and no question is asked twice', () => {
  const withLongestRight = questions.filter(({ answers, correctIndex }) =>
    answers.every((answer, index) => index === correctIndex || answer.length < answers[correctIndex].length),
  );
  expect(withLongestRight.length).toBeLessThan(questions.length / 3);

  const texts = questions.map((q) => q.question);
  expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
});
