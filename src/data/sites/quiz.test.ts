import { SITE_QUIZ, type SiteQuizQuestion } from './quiz';
import { typographyFaults } from '@/testing/typography';

const questions = Object.entries(SITE_QUIZ);

function faults({ question, answers, correctIndex, funFact }: SiteQuizQuestion): string[] {
  return [
    ...[question, ...answers, funFact].flatMap(typographyFaults),
    ...(question.length <= 100 && question.endsWith('?') ? [] : ['question']),
    ...(answers.every((answer) => answer.length <= 40) ? [] : ['long answer']),
    ...(new Set(answers).size === 4 && answers.length === 4 ? [] : ['four answers']),
    ...(answers[correctIndex] ? [] : ['right answer']),
    ...(funFact.length >= 70 && funFact.length <= 330 ? [] : [`fact of ${funFact.length}`]),
  ];
}

test('every question can be asked', () => {
  expect(questions.flatMap(([id, quiz]) => faults(quiz).map((fault) => `${id}: ${fault}`))).toEqual([]);
  expect(questions).toHaveLength(39);
});

test('neither the place nor the length of an answer gives it away', () => {
  const places = [0, 1, 2, 3].map((place) => questions.filter(([, q]) => q.correctIndex === place).length);
  const longest = questions.filter(([, { answers, correctIndex }]) =>
    answers.every((answer, index) => index === correctIndex || answer.length < answers[correctIndex]!.length),
  );
  expect(Math.max(...places) - Math.min(...places)).toBeLessThanOrEqual(2);
  expect(longest.length).toBeLessThan(questions.length / 4);
});
