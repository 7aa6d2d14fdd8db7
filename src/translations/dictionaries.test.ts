import { hasSlip } from './marks';
import { translations, type Dictionary, type Locale } from './useLanguageStore';

const locales = Object.keys(translations) as Locale[];
const dictionaries = {} as Record<Locale, Dictionary>;

beforeAll(async () => {
  for (const locale of locales) dictionaries[locale] = await translations[locale]();
});

const textsOf = (dictionary: Dictionary) =>
  Object.entries(dictionary).flatMap(([section, texts]) =>
    Object.entries(texts).map(([key, text]): [name: string, text: string] => [`${section}.${key}`, text]),
  );

/** What a translator must not touch: placeholders, numbers, pictures, line breaks and the blanks at both ends. */
const marksOf = (text: string): string => [...new Set(text.split('|').map(marksOfForm))].join(' | ');

function marksOfForm(text: string): string {
  const marks = text.match(/\{.*?\}|\*\*|<br\/>|^- |[•→📜💬🏛]|⚔️|\d+|\n/gmu) ?? [];
  return `${text.startsWith(' ') ? '_' : ''}${marks.sort().join(' ')}${text.endsWith(' ') ? '_' : ''}`;
}

/** Where a language has its own way: dates, and Chinese, which puts no blanks around numbers. */
const OWN_WAY = ['terms.s12Text', 'victory.counterPrefix', 'victory.counterSuffix', 'victory.pdfDone'];

const mixedAlphabets = /[a-z][а-яѝά-ώ]|[а-яѝά-ώ][a-z]/i;

test.each(locales)('%s has every text, with the same marks as in Bulgarian', (locale) => {
  const marks = (dictionary: Dictionary) =>
    Object.fromEntries(
      textsOf(dictionary).map(([name, text]) => [name, OWN_WAY.includes(name) || marksOf(text)]),
    );
  expect(marks(dictionaries[locale])).toEqual(marks(dictionaries.bg));
  expect(
    textsOf(dictionaries[locale]).filter(
      ([, text]) => !text.trim() || mixedAlphabets.test(text) || hasSlip(text, locale),
    ),
  ).toEqual([]);
});

test.each(locales)('%s keeps what screens rely on', (locale) => {
  const { heroes, chat, myths, settings, terms, victory } = dictionaries[locale];

  expect(settings.appVersion).toBe('Velmora v1.0.0');
  expect(myths.ntoLabel).toBe(['bg', 'ru'].includes(locale) ? 'НТО' : 'NTO');
  // The tile of a hero cuts this text at its first full stop.
  expect(heroes.visitInfo).not.toMatch(/[.。]/);
  // Compared with the player's words after they are put in lower case.
  expect(chat.fullDay).toBe(chat.fullDay.toLowerCase());
  expect(`${victory.counterPrefix}7${victory.counterSuffix}`).toMatch(locale === 'zh' ? /\S7\S/ : / 7 /);
  expect(victory.pdfDone).toMatch(locale === 'zh' ? /：$/ : /: $/);
  expect([victory.certGuardian, victory.pdfCertBody]).toEqual([victory.guardianTitle, victory.certCertifies]);
  expect(victory.pdfGuardianTitle.replace('<br/>', '\n')).toBe(victory.certGuardian);
  expect(terms.s12Text).toMatch(/2026/);
});
