import { loadFactsOfMonth, FALLBACK_FACTS, type DailyFact } from '@/data/dailyFacts';
import { HEROES } from '@/data/heroes';
import { getSiteById } from '@/data/sites';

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

test('picks a general fact by the day of the year when a day has no own fact', async () => {
  const january = await loadFactsOfMonth(1);
  expect(getTodayFact(on(1, 1, 0), january, FALLBACK_FACTS)).toBe(january['1-1']);
  expect(getTodayFact(on(3, 1), {}, FALLBACK_FACTS)).toBe(FALLBACK_FACTS[60 % 10]);
  expect(getTodayFact(on(12, 31), {}, FALLBACK_FACTS)).toBe(FALLBACK_FACTS[5]);
});

describe('the facts', () => {
  const all: (readonly [string, DailyFact])[] = FALLBACK_FACTS.map((fact, index) => [
    `general ${index}`,
    fact,
  ]);
  const findKeys = (wrong: (fact: DailyFact) => boolean) =>
    all.filter(([, fact]) => wrong(fact)).map(([key]) => key);

  beforeAll(async () => {
    for (let month = 1; month <= 12; month += 1) all.push(...Object.entries(await loadFactsOfMonth(month)));
  });

  it('cover every day of a leap year, are short, and never repeat', () => {
    const days = new Set(all.map(([key]) => key));
    for (let day = new Date(2028, 0, 1, 12); day.getFullYear() === 2028; day.setDate(day.getDate() + 1)) {
      expect(days).toContain(`${day.getMonth() + 1}-${day.getDate()}`);
    }
    expect(findKeys(({ text }) => text.length < 55 || text.length > 130)).toEqual([]);
    expect(findKeys(({ cta }) => cta.split(' ').length < 2 || cta.split(' ').length > 4)).toEqual([]);
    expect(new Set(all.map(([, { text }]) => text)).size).toBe(all.length);
  });

  it('link to existing sites and heroes', () => {
    expect(findKeys(({ ntoId }) => ntoId !== undefined && !getSiteById(ntoId))).toEqual([]);
    expect(findKeys(({ heroSlug }) => !!heroSlug && !HEROES.some((hero) => hero.slug === heroSlug))).toEqual(
      [],
    );
  });
});
