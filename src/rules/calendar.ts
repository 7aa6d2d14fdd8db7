import type { DailyFact, FactsByDate } from '@/data/dailyFacts';
import { DEFAULT_BANNER, HOLIDAY_BANNERS } from '@/data/holidays';

const DAY_MS = 86_400_000;

/** Holidays and facts use the phone's time zone. The daily counters use UTC. */
const getMonthAndDay = (now: Date) => [now.getMonth() + 1, now.getDate()] as const;

/** 24 December becomes 1224. */
const toSortableDate = (month: number, day: number) => month * 100 + day;

export function getHolidayBanner(now: Date): string {
  const [month, day] = getMonthAndDay(now);
  const today = toSortableDate(month, day);
  const holiday = HOLIDAY_BANNERS.find(
    ({ start, end }) => toSortableDate(...start) <= today && today <= toSortableDate(...end),
  );
  return holiday?.image ?? DEFAULT_BANNER;
}

/** On a day without its own fact, the day of the year picks one of the general facts. */
export function getTodayFact(now: Date, factsOfMonth: FactsByDate, general: readonly DailyFact[]): DailyFact {
  const fact = factsOfMonth[getMonthAndDay(now).join('-')];
  if (fact) return fact;
  const lastOfDecember = new Date(now.getFullYear() - 1, 11, 31).getTime();
  const dayOfYear = Math.floor((now.getTime() - lastOfDecember) / DAY_MS);
  return general[dayOfYear % general.length]!;
}
