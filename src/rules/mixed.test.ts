import { mixed } from './mixed';

test('chance decides the order, and nothing gets lost', () => {
  const chances = (...list: number[]) => {
    const rest = [...list];
    return () => rest.shift()!;
  };
  const answers = ['а', 'б', 'в', 'г'];
  expect(mixed(answers, chances(0, 0, 0, 0))).toEqual(['а', 'б', 'в', 'г']);
  expect(mixed(answers, chances(0.99, 0.4, 0.5, 0))).toEqual(['г', 'б', 'в', 'а']);
  expect(answers).toEqual(['а', 'б', 'в', 'г']);
});
