import { shuffle } from './shuffle';

test('shuffles a copy without losing items', () => {
  const randomFrom = (...list: number[]) => {
    const left = [...list];
    return () => left.shift()!;
  };
  const answers = ['а', 'б', 'в', 'г'];
  expect(shuffle(answers, randomFrom(0, 0, 0, 0))).toEqual(['а', 'б', 'в', 'г']);
  expect(shuffle(answers, randomFrom(0.99, 0.4, 0.5, 0))).toEqual(['г', 'б', 'в', 'а']);
  expect(answers).toEqual(['а', 'б', 'в', 'г']);
});
