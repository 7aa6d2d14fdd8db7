import { generatePlan, type TripBooks, type TripPlan, type TripWish } from '@/rules/tripPlan';
import { withTimeout } from '@/services/tasks';
import { loadSiteTexts } from '@/translations/siteTexts';
import { loadTrips, loadVenueTexts } from '@/translations/stories';
import type { Locale } from '@/translations/useLanguageStore';

export interface DrawnPlan {
  wish: TripWish;
  plan: TripPlan;
}

/** How long a plan waits for its advice in another language. */
const PATIENCE = 4000;

/** A plan with all that is known of its places. Books that cannot be fetched are done without. */
export async function drawUpPlan(
  wish: TripWish,
  visitedIds: ReadonlySet<number>,
  locale: Locale,
): Promise<DrawnPlan> {
  const plan = generatePlan(wish, visitedIds, await books());
  if (locale !== 'bg') {
    const stops = plan.days.flatMap((day) => day.stops);
    const texts = Promise.allSettled([loadVenueTexts(), ...stops.map(({ site }) => loadSiteTexts(site.id))]);
    await withTimeout(PATIENCE, texts).catch(() => undefined);
  }
  return { wish, plan };
}

async function books(): Promise<TripBooks> {
  const [details, venues, gems] = await Promise.all([
    orNothing(import('@/data/sites/details').then((data) => data.NTO_DETAILS)),
    orNothing(import('@/data/venues').then((data) => data.SITE_RESTAURANTS)),
    orNothing(loadTrips().then((trips) => trips.gems)),
  ]);
  return { details, venues, gems };
}

const orNothing = <T>(book: Promise<T>): Promise<T | undefined> =>
  withTimeout(PATIENCE, book).catch((error: unknown) => {
    console.warn('Trip planner:', error);
    return undefined;
  });
