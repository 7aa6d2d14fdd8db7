import { hasTypographyMistake } from './typographyMistakes';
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

/**
 * The parts of a text that a translation must keep: placeholders, numbers, emoji, line breaks, and spaces at both ends.
 * Plural forms are separated by "|", and languages have different numbers of them.
 */
const getFixedParts = (text: string): string =>
  [...new Set(text.split('|').map(getFixedPartsOfForm))].join(' | ');

function getFixedPartsOfForm(form: string): string {
  const parts = form.match(/\{.*?\}|\*\*|<br\/>|^- |[•→📜💬🏛]|⚔️|\d+|\n/gmu) ?? [];
  return `${form.startsWith(' ') ? '_' : ''}${parts.sort().join(' ')}${form.endsWith(' ') ? '_' : ''}`;
}

/** Texts with dates, and texts next to numbers, where Chinese has no spaces. */
const MAY_DIFFER = ['terms.s12Text', 'victory.counterPrefix', 'victory.counterSuffix', 'victory.pdfDone'];

const mixedAlphabets = /[a-z][а-яѝά-ώ]|[а-яѝά-ώ][a-z]/i;

test.each(locales)('%s has every text, with the placeholders and numbers of the Bulgarian one', (locale) => {
  const fixedParts = (dictionary: Dictionary) =>
    Object.fromEntries(
      textsOf(dictionary).map(([name, text]) => [name, MAY_DIFFER.includes(name) || getFixedParts(text)]),
    );
  expect(fixedParts(dictionaries[locale])).toEqual(fixedParts(dictionaries.bg));
  expect(
    textsOf(dictionaries[locale]).filter(
      ([, text]) => !text.trim() || mixedAlphabets.test(text) || hasTypographyMistake(text, locale),
    ),
  ).toEqual([]);
});

test.each(locales)('%s has the texts that screens cut, join or compare', (locale) => {
  const { heroes, chat, myths, settings, terms, victory } = dictionaries[locale];

  expect(settings.appVersion).toBe('Velmora v1.0.0');
  expect(myths.ntoLabel).toBe(['bg', 'ru'].includes(locale) ? 'НТО' : 'NTO');
  // Hero tiles cut this text at its first full stop.
  expect(heroes.visitInfo).not.toMatch(/[.。]/);
  // The chat compares it with the player's message in lower case.
  expect(chat.fullDay).toBe(chat.fullDay.toLowerCase());
  expect(`${victory.counterPrefix}7${victory.counterSuffix}`).toMatch(locale === 'zh' ? /\S7\S/ : / 7 /);
  expect(victory.pdfDone).toMatch(locale === 'zh' ? /：$/ : /: $/);
  expect([victory.certGuardian, victory.pdfCertBody]).toEqual([victory.guardianTitle, victory.certCertifies]);
  expect(victory.pdfGuardianTitle.replace('<br/>', '\n')).toBe(victory.certGuardian);
  expect(terms.s12Text).toMatch(/2026/);
});
