import { findTypographyMistakes } from '@/testing/findTypographyMistakes';
import { NTO_DETAILS } from '.';
import type { NTODetail } from './types';

const entries = Object.entries(NTO_DETAILS).map(([id, detail]) => ({
  id: Number(id),
  ...(detail as NTODetail),
}));

const idsWhere = (test: (entry: (typeof entries)[number]) => boolean) =>
  entries.filter(test).map((e) => e.id);

/** The number of texts in each form. A text counts for the first form that it matches. */
function countForms(texts: string[], forms: Record<string, RegExp>) {
  const counts: Record<string, number> = {};
  for (const text of texts) {
    const form = Object.keys(forms).find((name) => forms[name]?.test(text)) ?? `no form: ${text}`;
    counts[form] = (counts[form] ?? 0) + 1;
  }
  return counts;
}

describe('the practical information of the sites', () => {
  it('exists for all sites except twelve', () => {
    const without = [174, 176, 179, 182, 185, 187, 189, 191, 193, 195, 197, 199];
    const expected = Array.from({ length: 219 }, (_, i) => i + 1).filter((id) => !without.includes(id));
    expect(entries.map((e) => e.id)).toEqual(expected);
    expect(NTO_DETAILS[174]).toBeUndefined();
  });

  it('has tips, phones and websites for these sites', () => {
    expect(idsWhere((e) => e.tips === undefined)).toEqual([
      14, 15, 17, 18, 19, 30, 33, 37, 38, 41, 44, 47, 48, 49, 51, 53, 54, 56, 58, 60, 61, 62, 67, 69, 70, 85,
      88, 90, 91, 92, 94, 95, 96, 99, 100, 105, 107, 108, 109, 122, 125, 130, 151, 159, 170,
    ]);
    expect(idsWhere((e) => e.phone !== undefined)).toEqual([
      1, 18, 25, 28, 39, 64, 72, 73, 75, 78, 85, 87, 97, 103, 160, 219,
    ]);
    expect(idsWhere((e) => e.website !== undefined)).toEqual([85, 87, 89, 107, 117, 141, 169]);
  });

  it('has descriptions and tips of the right length', () => {
    const hasLongTexts = (id: number) => id > 200;
    const isOutside = (text: string, min: number, max: number) => text.length < min || text.length > max;
    const wrongDescriptions = idsWhere(({ id, description }) =>
      hasLongTexts(id) ? isOutside(description, 339, 534) : isOutside(description, 83, 506),
    );
    const wrongTips = idsWhere(
      ({ id, tips }) => tips !== undefined && isOutside(tips, hasLongTexts(id) ? 133 : 27, 210),
    );
    expect([wrongDescriptions, wrongTips]).toEqual([[], []]);
  });

  it('has no abbreviation in the first sentence, which the guide quotes up to its full stop', () => {
    const hasEarlyFullStop = /^[^.]{0,40}\.|^[^.]*[\s„](г|в|м|св|пр|ул)\./i;
    expect(idsWhere((e) => hasEarlyFullStop.test(e.description))).toEqual([]);
    expect(idsWhere((e) => !/[.!]$/.test(e.description))).toEqual([]);
  });

  it('has no typography mistakes, and the euro sign before the amount', () => {
    const mistakes = entries.flatMap(({ id, description, workingHours, admission, tips = '' }) =>
      [description, workingHours, admission, tips]
        .flatMap(findTypographyMistakes)
        .map((mistake) => `${id}: ${mistake}`),
    );
    expect(mistakes).toEqual([]);
    expect(idsWhere((e) => /\d\s*€/.test(e.admission))).toEqual([]);
  });

  it('has half the amount in euros next to each price in leva', () => {
    const amountOrRange = String.raw`(\d+(?:\.\d\d)?)(?:–(\d+(?:\.\d\d)?))?`;
    const pricePair = RegExp(`${amountOrRange} лв(?: \\(| / |, )€${amountOrRange}`, 'g');
    const isHalf = (leva = '0', euros = '0') => Math.abs(Number(leva) / 2 - Number(euros)) < 0.07;
    const wrong = idsWhere(({ admission }) => {
      const pairs = [...admission.matchAll(pricePair)];
      const areHalves = pairs.every(
        ([, minLeva, maxLeva, minEuros, maxEuros]) => isHalf(minLeva, minEuros) && isHalf(maxLeva, maxEuros),
      );
      const levaPrices = admission.split(/ лв/).length - 1;
      return !areHalves || pairs.length !== levaPrices;
    });
    expect(wrong).toEqual([]);
  });

  it('has opening hours in these forms', () => {
    const range = '\\d\\d:\\d\\d–\\d\\d:\\d\\d';
    const hours = entries.map((e) => e.workingHours);
    expect(
      countForms(hours, {
        'all year': /^Целогодишно$/,
        'all year, with a note': /^Целогодишно \([^)]+\)$/,
        '09:00–17:00': /^09:00–17:00$/,
        'another range': RegExp(`^${range}$`),
        '09:00–12:00, 13:00–17:00': /^09:00–12:00, 13:00–17:00$/,
        'another break': RegExp(`^${range}, ${range}$`),
        'summer and winter': RegExp(`^${range} \\(лято\\), ${range} \\(зима\\)$`),
        'with a qualifier': RegExp(`^${range}(, ${range})? \\([^)]+\\)$`),
        composite: /./,
      }),
    ).toEqual({
      'all year': 37,
      'all year, with a note': 17,
      '09:00–17:00': 31,
      'another range': 31,
      '09:00–12:00, 13:00–17:00': 19,
      'another break': 4,
      'summer and winter': 16,
      'with a qualifier': 20,
      composite: 32,
    });
    expect(new Set(hours).size).toBe(90);
  });

  it('has prices in these forms', () => {
    const prices = entries.map((e) => e.admission);
    expect(
      countForms(prices, {
        free: /^Безплатно$/,
        'free, with a note': /^Безплатно/,
        '3 лв': /^3 лв \(€1\.50\)$/,
        '4 лв': /^4 лв \(€2\)$/,
        '5 лв': /^5 лв \(€2\.50\)$/,
        '6 лв': /^6 лв \(€3\)$/,
        'another price': /^[\d–]+ лв \(€[\d.–]+\)$/,
        'several prices': /€/,
        'in words': /./,
      }),
    ).toEqual({
      free: 53,
      'free, with a note': 11,
      '3 лв': 30,
      '4 лв': 26,
      '5 лв': 13,
      '6 лв': 17,
      'another price': 5,
      'several prices': 44,
      'in words': 8,
    });
    expect(new Set(prices).size).toBe(61);
  });

  it('has valid phone numbers and host names', () => {
    expect(idsWhere((e) => !!e.phone && !/^(0|\+359 [1-9])\d*( \d+){1,5}$/.test(e.phone))).toEqual([]);
    expect(idsWhere((e) => !!e.phone && !/^\d{8,9}$/.test(e.phone.replace(/^0|^\+359|\s/g, '')))).toEqual([]);
    expect(idsWhere((e) => e.website !== undefined && !/^[a-z-]+(\.[a-z-]+)+$/.test(e.website))).toEqual([]);
  });
});
