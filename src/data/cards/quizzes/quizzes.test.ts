import { typographyFaults } from '@/testing/typography';
import { CARD_NAMES } from '../names';
import { CARD_QUIZ_LENGTHS } from './counts';
import { CARD_QUIZZES } from './index';
import type { CardQuizQuestion } from './types';

const questions = Object.entries(CARD_QUIZZES).flatMap(([id, quiz]) =>
  quiz.map((question, index) => ({ ...question, where: `${id} ${index + 1}` })),
);

const between = (text: string, least: number, most: number) => text.length >= least && text.length <= most;

function faults({ question, answers, funFact }: CardQuizQuestion): string[] {
  return [
    ...[question, ...answers, funFact ?? ''].flatMap(typographyFaults),
    ...(between(question, 14, 79) && question.endsWith('?') ? [] : ['question']),
    ...(answers.every((answer) => between(answer, 1, 74)) ? [] : ['answer length']),
    ...(new Set(answers).size === 4 ? [] : ['same answer twice']),
    ...(funFact === undefined || between(funFact, 36, 158) ? [] : ['fact length']),
  ];
}

test('every question, answer and fact is fit to print', () => {
  expect(questions.flatMap((q) => faults(q).map((fault) => `${q.where}: ${fault}`))).toEqual([]);
});

test('the light table of lengths tells the truth about 73 quizzes', () => {
  const lengths = Object.entries(CARD_QUIZZES).map(([id, quiz]) => [id, quiz.length]);
  expect(Object.fromEntries(lengths)).toEqual(CARD_QUIZ_LENGTHS);
  expect(Object.keys(CARD_QUIZZES).filter((id) => !(id in CARD_NAMES))).toEqual([]);
  expect([lengths.length, questions.length]).toEqual([73, 363]);
});

test('right answers and facts are spread as the game expects', () => {
  const places = [0, 1, 2, 3].map((place) => questions.filter((q) => q.correctIndex === place).length);
  expect(places).toEqual([29, 249, 78, 7]);
  expect(questions.filter((q) => q.funFact)).toHaveLength(196);
});

test('nobody passes by picking the longest answer, or meets a question twice', () => {
  const givenAwayByLength = questions.filter(({ answers, correctIndex }) =>
    answers.every((answer, place) => place === correctIndex || answer.length < answers[correctIndex].length),
  );
  expect(givenAwayByLength.length).toBeLessThan(questions.length / 3);

  const asked = questions.map((q) => q.question);
  expect(asked.filter((question, index) => asked.indexOf(question) !== index)).toEqual([]);
});
