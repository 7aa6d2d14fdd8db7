import { findYearInText } from './findYearInText';

test.each([
  ['18 юли 1837 г.', '1837'],
  ['17 (29) май 1876 г.', '1876'],
  ['681 г. — хан Аспарух', '681'],
  ['2914 м — Пирин', undefined],
  ['1326 м, 1934 г.', '1934'],
  ['IV–VI в.', 'IV'],
  ['IV революционен окръг', undefined],
  ['V–IV в. пр.н.е.', undefined],
  ['Вратата в долапа', undefined],
])('the year in "%s" is %s', (subtitle, milestone) => {
  expect(findYearInText(subtitle)).toBe(milestone);
});
