const ones = [
  '(?:един|една|едно|първ)',
  '(?:дв[ае]|втор)',
  '(?:три|трет)',
  '(?:четири|четвърт)',
  'пет',
  'шест',
  'сед(?:е)?м',
  'ос(?:е)?м',
  'девет',
];
const plain = ['един', 'два', 'три', 'четири', 'пет', 'шест', 'седем', 'осем', 'девет'];
const TEENS = 'на(?:десет|йсет)';

/** "пети", "петият", "петима" count as "пет". */
const word = (stem: string, value: number) =>
  [new RegExp(`^${stem}(?:и?ма|и|ия|ият|а|ата|о|ото|те)?$`), value] as const;

const words = [
  ...ones.map((stem, index) => word(stem, index + 1)),
  word('десет', 10),
  ...plain.map((one, index) => word(one + TEENS, index + 11)),
  word('двад?(?:есет|йсет)', 20),
  word('три(?:десет|йсет)', 30),
  word('четири(?:десет|йсет)', 40),
  word('(?:шестдесет|шейсет)', 60),
  ...plain.map((one, index) => word(`${one}десет`, (index + 1) * 10)),
  word('сто', 100),
  word('двеста', 200),
  word('триста', 300),
  ...plain.map((one, index) => word(`${one}стотин`, (index + 1) * 100)),
  word('хиляд[аи]', 1000),
];

const ROMAN = ['i', 'ii', 'iii', 'iv', 'v', 'vi', 'vii', 'viii', 'ix', 'x'];

function valueOf(text: string): number | undefined {
  if (/^\d+$/.test(text)) return Number(text);
  const roman = ROMAN.indexOf(text);
  return roman < 0 ? words.find(([form]) => form.test(text))?.[1] : roman + 1;
}

/** The words with every number in digits: "двайсет и пет дни" is "25 дни". */
export function inDigits(text: readonly string[]): string[] {
  const result: string[] = [];
  // What may still be added to the number at the end: after "двайсет" only something below 10.
  let room = 0;
  text.forEach((part, index) => {
    const value = valueOf(part);
    if (value === undefined) {
      const joins = part === 'и' && room > 0 && valueOf(text[index + 1] ?? '') !== undefined;
      if (!joins) {
        room = 0;
        result.push(part);
      }
      return;
    }
    if (value === 1000 && room > 0) result.push(String(Number(result.pop()) * 1000));
    else if (value < room) result.push(String(Number(result.pop()) + value));
    else result.push(String(value));
    room = value >= 1000 ? 1000 : value >= 100 ? 100 : value >= 20 ? 10 : 1;
  });
  return result;
}
