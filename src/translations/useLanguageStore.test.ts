import { readText, writeText } from '@/services/storage';

import { translations, useLanguageStore } from './useLanguageStore';

const initial = useLanguageStore.getState();
const store = () => useLanguageStore.getState();

beforeEach(async () => {
  useLanguageStore.setState(initial);
  await writeText('app_locale', '');
});
afterEach(() => jest.restoreAllMocks());

test('restores the chosen language at the next start, with its texts in the same update', async () => {
  await store().setLocale('fr');
  expect(await readText('app_locale')).toBe('fr');

  useLanguageStore.setState(initial);
  const updates: string[] = [];
  const unsubscribe = useLanguageStore.subscribe(({ locale, t }) =>
    updates.push(`${locale} ${t.common.close}`),
  );
  await store().load();
  unsubscribe();
  expect(updates).toEqual(['fr Fermer']);
});

test.each(['constructor', 'EN', 'de', ''])('starts in Bulgarian with the stored value "%s"', async (code) => {
  await writeText('app_locale', code);
  await store().load();
  expect(store().locale).toBe('bg');
});

test('keeps and stores the old language when the new one cannot be loaded', async () => {
  await store().setLocale('en');
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(translations, 'el').mockRejectedValue(new Error('offline'));
  await store().setLocale('el');
  expect([store().locale, store().t.common.close, await readText('app_locale')]).toEqual([
    'en',
    'Close',
    'en',
  ]);
});

test('keeps the language that was chosen last, also when it loads faster than the one before', async () => {
  const { es } = translations;
  jest.spyOn(translations, 'es').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return es();
  });
  await Promise.all([store().setLocale('es'), store().setLocale('ro')]);
  expect([store().locale, await readText('app_locale')]).toEqual(['ro', 'ro']);
});
