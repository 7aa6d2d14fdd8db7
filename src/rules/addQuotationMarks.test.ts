import { addQuotationMarks } from './addQuotationMarks';

test.each([
  ['Благодаря', 'bg', '„Благодаря"'],
  ['Merci', 'fr', '«\u00a0Merci\u00a0»'],
  ['«Спасибо»', 'ru', '«Спасибо»'],
] as const)('%s is quoted in %s as %s', (text, locale, quoted) => {
  expect(addQuotationMarks(text, locale)).toBe(quoted);
});
