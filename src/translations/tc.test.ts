import {
  POINTS_BADGES,
  REGION_BADGES,
  SECRET_BADGES,
  SECRET_DESCRIPTION,
  SITE_BADGES,
  VISIT_BADGES,
} from '@/data/badges/catalogue';

import { badgesInRussian } from './content/badges';
import { byField, fromRows, mergeTables } from './content/table';
import { tc, tcTime } from './tc';
import type { Locale } from './useLanguageStore';

test.each<[text: string, locale: Locale, shown: string]>([
  ['Свети Климент Охридски', 'en', 'Saint Clement of Ohrid'],
  ['Пътешественик', 'zh', '旅行者'],
  ['Музей', 'el', 'Μουσείο'],
  ['Ветеран', 'ru', 'Ветеран'],
  ['1000 точки', 'ru', '1000 очков'],
  // Bulgarian stays where there is no translation, or where the text is not the same to the letter.
  ['Пътешественик', 'bg', 'Пътешественик'],
  ['1000 точки', 'fr', '1000 точки'],
  ['велико търново', 'en', 'велико търново'],
  ['constructor', 'en', 'constructor'],
  ['', 'en', ''],
])('"%s" in %s is "%s"', (text, locale, shown) => expect(tc(text, locale)).toBe(shown));

test('a text that a record does not have stays away', () => {
  expect(tc(undefined, 'en')).toBeUndefined();
  expect(tc(null, 'ru')).toBeNull();
});

test.each<[locale: Locale, shown: string]>([
  ['en', '3 hours 60 min'],
  ['el', '3 ώρες 60 λεπ'],
  ['ru', '3 часа 60 мин'],
  ['bg', '3 часа 60 мин'],
])('times in %s', (locale, shown) => expect(tcTime('3 часа 60 мин', locale)).toBe(shown));

test('a later table replaces the whole entry', () => {
  const merged = mergeTables({ Лъв: { en: 'Lion', ru: 'Лев' } }, fromRows({ Лъв: ['The lion', '狮子'] }));
  expect(merged['Лъв']).toEqual({ en: 'The lion', zh: '狮子' });
});

test('translations written by record are found by the text of the record', () => {
  const lions = [{ id: 7, nameBg: 'Лъв' }, { id: 8, nameBg: 'Рис' }, { id: 9 }];
  expect(byField(lions, 'nameBg', { 7: { en: 'Lion' }, 9: { en: 'Lynx' } })).toEqual({ Лъв: { en: 'Lion' } });
});

test('every Russian badge text belongs to a badge', () => {
  const texts = new Set<string>([
    SECRET_DESCRIPTION,
    ...[...VISIT_BADGES, ...POINTS_BADGES, ...SITE_BADGES].flatMap(([, name, description]) => [
      name,
      description,
    ]),
    ...REGION_BADGES.map(([, name]) => name),
    ...SECRET_BADGES.flatMap(([, name, , hint]) => [name, hint]),
  ]);
  expect(Object.keys(badgesInRussian).filter((text) => !texts.has(text))).toEqual([]);
});
