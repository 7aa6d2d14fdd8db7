import { loadTranslations, setTranslations, withTranslations } from './contentTranslations';
import { tc, tcTime } from './tc';
import type { Locale } from './useLanguageStore';

const setLanguage = async (locale: Locale) => setTranslations(await loadTranslations(locale));

test.each<[text: string, locale: Locale, shown: string]>([
  ['Свети Климент Охридски', 'en', 'Saint Clement of Ohrid'],
  ['Първо Българско Царство', 'en', 'First Bulgarian Kingdom'],
  ['Пътешественик', 'zh', '旅行者'],
  ['Самарското знаме', 'zh', '萨马拉军旗'],
  ['Пътят на Левски', 'ru', 'Путь Левского'],
  ['1000 точки', 'ru', '1000 очков'],
  // Without a translation for exactly this text it stays Bulgarian.
  ['Пътешественик', 'bg', 'Пътешественик'],
  ['Никой не е превел това', 'fr', 'Никой не е превел това'],
  ['велико търново', 'en', 'велико търново'],
  ['constructor', 'en', 'constructor'],
  ['', 'en', ''],
])('"%s" in %s is "%s"', async (text, locale, shown) => {
  await setLanguage(locale);
  expect(tc(text, locale)).toBe(shown);
});

test('returns undefined and null unchanged', () => {
  expect(tc(undefined, 'en')).toBeUndefined();
  expect(tc(null, 'ru')).toBeNull();
});

test.each<[locale: Locale, shown: string]>([
  ['en', '3 hours 60 min'],
  ['el', '3 ώρες 60 λεπ'],
  ['ru', '3 часа 60 мин'],
  ['bg', '3 часа 60 мин'],
])('translates the units of a time into %s', async (locale, shown) => {
  await setLanguage(locale);
  expect(tcTime('3 часа 60 мин', locale)).toBe(shown);
});

test('translates the texts of a story once it is loaded, also after a change of language', async () => {
  const outcome = 'Титла „Възрожденец"';
  await setLanguage('en');
  expect(tc(outcome, 'en')).toBe(outcome);
  expect(await withTranslations('routes/revival', Promise.resolve({ outcome }))).toEqual({ outcome });
  expect(tc(outcome, 'en')).toBe('Title "Revival Man"');
  await setLanguage('fr');
  expect(tc(outcome, 'fr')).toBe('Titre «\u00a0Homme de la Renaissance\u00a0»');
});
