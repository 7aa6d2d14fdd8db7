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

test.each(locales)('%s has one correct translation for each text, and none without a text', (locale) => {
  const { orphans, disputed, odd } = reports[locale];
  expect({ orphans, disputed, odd }).toEqual({ orphans: [], disputed: [], odd: [] });
});

test.each(locales)('%s has every text', (locale) => {
  expect(reports[locale].missing).toEqual([]);
});

test.each(locales)('the index of %s lists all files in its folder', (locale) => {
  // Run `npm run translations` when this fails.
  const folder = path.join(__dirname, locale);
  expect(readFileSync(path.join(folder, 'index.ts'), 'utf8')).toBe(indexFile(folder));
});

test('the translations were checked after the latest change of a Bulgarian text', () => {
  // When this fails, check the translations of these records and run `npm run translations -- --looked-after`.
  const checkedSums = readSums(readFileSync(SUMS_FILE, 'utf8'));
  const changed = [...sums(records)].filter(
    ([record, sum]) =>
      checkedSums.has(record) &&
      checkedSums.get(record) !== sum &&
      locales.some((locale) => reports[locale].translated.has(record)),
  );
  expect(changed.map(([record]) => record)).toEqual([]);
});
