/** The rows of the three tables. A missing table cannot be loaded. */
let mockTables: Record<string, Record<string, unknown>[] | undefined>;
jest.mock('@/services/server/backend', () => ({
  getBackendClient: async () => ({
    from: (table: string) => ({
      select: () => ({ eq: () => ({ order: async () => ({ data: mockTables[table] ?? null }) }) }),
    }),
  }),
}));

const mockStored = new Map<string, string>();
const storage = {
  getItem: async (key: string) => mockStored.get(key) ?? null,
  multiGet: async (keys: string[]) => keys.map((key) => [key, mockStored.get(key) ?? null]),
  multiSet: async (entries: [string, string][]) =>
    entries.forEach(([key, text]) => mockStored.set(key, text)),
  multiRemove: async (keys: string[]) => keys.forEach((key) => mockStored.delete(key)),
};

/** Starts the app again on the same phone. */
async function start(locale: 'bg' | 'en' | 'fr') {
  let app!: typeof import('./useMythStore') &
    typeof import('@/translations/useLanguageStore') &
    typeof import('@/translations/tc') &
    typeof import('@/translations/loadContent') &
    typeof import('@/data/myths/creatures');
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => storage);
    app = {
      ...require('./useMythStore'),
      ...require('@/translations/useLanguageStore'),
      ...require('@/translations/tc'),
      ...require('@/translations/loadContent'),
      ...require('@/data/myths/creatures'),
    };
  });
  await app.useLanguageStore.getState().setLocale(locale);
  // What the phone has stored is read by now.
  await new Promise(setImmediate);
  const built = await read();
  // The myths tab does this when it opens.
  await app.useMythStore.getState().fetchAll();
  return { built, now: await read() };

  async function read() {
    const { nameBg } = app.getCreatureBySlug('zmey')!;
    const { loreBg, oldTaleBg } = (await app.loadCreatureTales()).zmey!;
    return [nameBg, loreBg, oldTaleBg].map((text) => app.tc(text, locale));
  }
}

const row = {
  slug: 'zmey',
  name_bg: 'Змеят',
  lore_bg: 'Нова приказка.',
  lore_en: 'A new tale.',
  old_tale_bg: null,
};
const rows = (myth_creatures?: Record<string, unknown>[]) => ({
  myth_creatures,
  magic_items: [],
  mystical_places: [],
});

beforeEach(() => mockStored.clear());

test('a corrected myth stays corrected after a restart, also before the myths tab opens', async () => {
  mockTables = rows([row, { slug: 'nobody', name_bg: 'Никой' }]);
  const { built, now } = await start('bg');
  expect(now).toEqual(['Змеят', 'Нова приказка.', built[2]]);

  mockTables = {};
  expect(await start('bg')).toEqual({ built: now, now });
});

test('keeps all translations except English, which comes from the row', async () => {
  mockTables = rows([row]);
  const english = await start('en');
  expect(english.now).toEqual([english.built[0], 'A new tale.', english.built[2]]);
  mockStored.clear();
  const french = await start('fr');
  expect(french.now).toEqual(french.built);
  expect(french.now.join()).not.toMatch(/\p{Script=Cyrillic}/u);
});

test.each([
  ['an empty table', rows([])],
  ['a table that cannot be read', rows()],
])('%s changes nothing', async (_, tables) => {
  mockTables = tables;
  const { built, now } = await start('bg');
  expect(now).toEqual(built);
});
