import { readText, writeText } from '@/services/storage';

import { translations, useLanguageStore } from './useLanguageStore';

const initial = useLanguageStore.getState();
const now = () => useLanguageStore.getState();

beforeEach(async () => {
  useLanguageStore.setState(initial);
  await writeText('app_locale', '');
});
afterEach(() => jest.restoreAllMocks());

test('the chosen language comes back at the next start, with its texts in the same update', async () => {
  await now().setLocale('fr');
  expect(await readText('app_locale')).toBe('fr');

  useLanguageStore.setState(initial);
  const seen: string[] = [];
  const stop = useLanguageStore.subscribe(({ locale, t }) => seen.push(`${locale} ${t.common.close}`));
  await now().load();
  stop();
  expect(seen).toEqual(['fr Fermer']);
});

test.each(['constructor', 'EN', 'de', ''])('a stored "%s" leaves the app in Bulgarian', async (code) => {
  await writeText('app_locale', code);
  await now().load();
  expect(now().locale).toBe('bg');
});

test('a language that cannot be loaded leaves the old one, on screen and stored', async () => {
  await now().setLocale('en');
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(translations, 'el').mockRejectedValue(new Error('offline'));
  await now().setLocale('el');
  expect([now().locale, now().t.common.close, await readText('app_locale')]).toEqual(['en', 'Close', 'en']);
});

test('of two languages chosen in a row the last one stays, also when it loads faster', async () => {
  const { es } = translations;
  jest.spyOn(translations, 'es').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return es();
  });
  await Promise.all([now().setLocale('es'), now().setLocale('ro')]);
  expect([now().locale, await readText('app_locale')]).toEqual(['ro', 'ro']);
});
