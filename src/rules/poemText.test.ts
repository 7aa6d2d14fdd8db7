import { isVerseBlock, splitPoemText, getVerseFontSize } from './poemText';

const note = 'Баладата излиза за първи път през 1873 г. във вестник „Независимост", а после и в книга.';

test('long lines after the first stanza are notes about the poem', () => {
  const split = (text: string, isProse = false) => splitPoemText(text, isProse);
  expect(split('Жив е той\nжив е!\n\nЛежи юнакът')).toEqual({
    piece: ['Жив е той\nжив е!', 'Лежи юнакът'],
    about: [],
  });
  expect(split(`Жив е той\n\n${note}\n\nКрай`)).toEqual({ piece: ['Жив е той'], about: [note, 'Край'] });
  expect(split(`${note}\n\nЖив е той`).about).toEqual([]);
  expect(split(`Жив е той\n\n${note}`, true).about).toEqual([]);
  expect([isVerseBlock('а'.repeat(59)), isVerseBlock('а'.repeat(60)), isVerseBlock(' \n')]).toEqual([
    true,
    false,
    false,
  ]);
});

test('uses a smaller font size for long lines, so that they do not break', () => {
  const [short, long] = ['Жив е той, жив е!', 'Сто и двайсет годин… Тъмнини дълбоки!'];
  expect(getVerseFontSize([short], 300)).toBe(20);
  expect(getVerseFontSize([short, long], 300)).toBeLessThan(20);
  expect(getVerseFontSize(['а'.repeat(500)], 300)).toBe(14);
});
