import { DAILY_FACTS, FALLBACK_FACTS, type DailyFact } from '@/data/dailyFacts';
import { HEROES } from '@/data/heroes';
import { siteById } from '@/data/sites';

import { getHolidayBanner, getTodayFact } from './calendar';

const on = (month: number, day: number, hour = 12) => new Date(2027, month - 1, day, hour, 30);

test.each([
  [12, 23, 'karlovo-banner'],
  [12, 24, 'koleda'],
  [12, 26, 'koleda'],
  [12, 27, 'karlovo-banner'],
  [3, 1, 'baba-marta'],
  [3, 2, 'karlovo-banner'],
  [3, 4, 'treti-mart'],
  [1, 1, 'nova-godina'],
])('the banner of %i/%i is %s', (month, day, picture) => {
  expect(getHolidayBanner(on(month, day))).toContain(`/${picture}.webp`);
});

test('a day without a fact of its own takes a general one by the number of the day', () => {
  expect(getTodayFact(on(1, 1, 0))).toBe(DAILY_FACTS['1-1']);
  expect(getTodayFact(on(3, 1))).toBe(FALLBACK_FACTS[60 % 10]);
  expect(getTodayFact(on(12, 31))).toBe(FALLBACK_FACTS[5]);
});

describe('the facts', () => {
  const all = [
    ...Object.entries(DAILY_FACTS),
    ...FALLBACK_FACTS.map((fact, index) => [`general ${index}`, fact] as const),
  ];
  const where = (wrong: (fact: DailyFact) => boolean) =>
    all.filter(([, fact]) => wrong(fact)).map(([key]) => key);

  it('cover the first six weeks and can be read in one breath', () => {
    expect(Object.keys(DAILY_FACTS)).toHaveLength(42);
    expect(where(({ text }) => text.length < 55 || text.length > 130)).toEqual([]);
    expect(where(({ en, ru }) => en.text.length > 140 || ru.text.length > 140)).toEqual([]);
    const words = (text: string) => text.split(' ').length;
    expect(
      where(({ cta, en, ru }) => [cta, en.cta, ru.cta].some((label) => words(label) < 2 || words(label) > 4)),
    ).toEqual([]);
  });

  it('lead to sites and heroes that exist', () => {
    expect(where(({ ntoId }) => ntoId !== undefined && !siteById(ntoId))).toEqual([]);
    expect(where(({ heroSlug }) => !!heroSlug && !HEROES.some((hero) => hero.slug === heroSlug))).toEqual([]);
  });
});
