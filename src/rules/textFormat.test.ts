import { pluralize, formatDecimal, formatInteger, joinTexts, fixBulgarianPrepositions } from './textFormat';

test.each([
  ['bg', 'място|места', { 1: 'място', 2: 'места', 21: 'места' }],
  ['fr', 'lieu|lieux', { 0: 'lieu', 1: 'lieu', 2: 'lieux' }],
  ['ro', 'loc|locuri|de locuri', { 0: 'locuri', 1: 'loc', 19: 'locuri', 20: 'de locuri', 101: 'locuri' }],
  [
    'ru',
    'место|места|мест',
    { 0: 'мест', 1: 'место', 3: 'места', 5: 'мест', 11: 'мест', 12: 'мест', 21: 'место', 104: 'места' },
  ],
  ['zh', '个地点', { 1: '个地点', 5: '个地点' }],
] as const)('picks the plural form for a number (%s)', (locale, text, forms) => {
  for (const [count, form] of Object.entries(forms)) {
    expect([count, pluralize(text, Number(count), locale)]).toEqual([count, form]);
  }
});

test('corrects Bulgarian prepositions before similar sounds', () => {
  expect(
    ['Първо в Велико Търново', 'Първо в София', 'В Франция', 'с Захари', 'с Ботев', 'Обекти в **Враца**'].map(
      fixBulgarianPrepositions,
    ),
  ).toEqual([
    'Първо във Велико Търново',
    'Първо в София',
    'Във Франция',
    'със Захари',
    'с Ботев',
    'Обекти във **Враца**',
  ]);
});

test('joins Chinese texts without spaces, except next to other scripts', () => {
  expect([
    joinTexts('到访', '里拉修道院'),
    joinTexts('到访', 'NTO', '景点'),
    joinTexts('Vizitează', 'Rila'),
  ]).toEqual(['到访里拉修道院', '到访 NTO 景点', 'Vizitează Rila']);
});

test.each([
  ['bg', '5\u00a0240', '12.3'],
  ['en', '5,240', '12.3'],
  ['es', '5.240', '12,3'],
  ['zh', '5240', '12.3'],
] as const)('formats numbers for the language %s', (locale, thousands, tenths) => {
  expect([formatInteger(5240, locale), formatDecimal(12.34, locale)]).toEqual([thousands, tenths]);
});
