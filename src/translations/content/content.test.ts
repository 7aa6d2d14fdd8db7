import { readFileSync } from 'node:fs';
import path from 'node:path';

import { languages } from '../shownTexts';
import { bulgarianRecords, checkLanguage, readSums, SUMS_FILE, sums, type Report } from './check';
import { indexFile } from './indexFile';

type Foreign = keyof typeof languages;
const locales = Object.keys(languages) as Foreign[];

let records: Record<string, unknown>;
const reports = {} as Record<Foreign, Report>;

beforeAll(async () => {
  records = await bulgarianRecords();
  for (const locale of locales) reports[locale] = await checkLanguage(locale, records);
}, 60_000);

test.each(locales)('%s translates what stands in the data, each text in one way', (locale) => {
  const { orphans, disputed, odd } = reports[locale];
  expect({ orphans, disputed, odd }).toEqual({ orphans: [], disputed: [], odd: [] });
});

test.each(locales)('%s has every text', (locale) => {
  expect(reports[locale].missing).toEqual([]);
});

test.each(locales)('the index of %s names all that lies beside it', (locale) => {
  // Run `npm run translations`.
  const folder = path.join(__dirname, locale);
  expect(readFileSync(path.join(folder, 'index.ts'), 'utf8')).toBe(indexFile(folder));
});

test('no Bulgarian text changed behind the back of its translations', () => {
  // Look after the translations of these records, then run `npm run translations -- --looked-after`.
  const known = readSums(readFileSync(SUMS_FILE, 'utf8'));
  const changed = [...sums(records)].filter(
    ([record, sum]) =>
      known.has(record) &&
      known.get(record) !== sum &&
      locales.some((locale) => reports[locale].translated.has(record)),
  );
  expect(changed.map(([record]) => record)).toEqual([]);
});
