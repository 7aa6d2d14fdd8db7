import type { DailyFact, Days } from '@/data/dailyFacts';
import { EVERYDAY_BANNER, HOLIDAY_BANNERS } from '@/data/holidays';

const DAY_MS = 86_400_000;

/** Feasts and facts follow the traveller's own calendar, not the one of the daily counters. */
const monthAndDay = (now: Date) => [now.getMonth() + 1, now.getDate()] as const;

export function getHolidayBanner(now: Date): string {
  const [month, day] = monthAndDay(now);
  const today = month * 100 + day;
  const feast = HOLIDAY_BANNERS.find(
    ({ start, end }) => start[0] * 100 + start[1] <= today && today <= end[0] * 100 + end[1],
  );
  return feast?.image ?? EVERYDAY_BANNER;
}

/** The fact of the day; on a day without one the number of the day chooses among the general facts. */
export function getTodayFact(now: Date, ofMonth: Days, general: readonly DailyFact[]): DailyFact {
  const fact = ofMonth[monthAndDay(now).join('-')];
  if (fact) return fact;
  const lastOfDecember = new Date(now.getFullYear() - 1, 11, 31).getTime();
  const dayNumber = Math.floor((now.getTime() - lastOfDecember) / DAY_MS);
  return general[dayNumber % general.length]!;
}
