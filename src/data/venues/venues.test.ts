import { NTO_100, getSiteById } from '@/data/sites';
import { listProblems } from '@/testing/listProblems';
import { findTypographyMistakes } from '@/testing/findTypographyMistakes';
import { SITE_RESTAURANTS } from '@/data/venues';
import type { Venue } from './types';

const lists = Object.entries(SITE_RESTAURANTS);
const venues = Object.values(SITE_RESTAURANTS).flat();

function checkVenue(venue: Venue): string[] {
  const { id, name, type, cuisine, description, rating, reviewCount, priceLevel, hours, tags = [] } = venue;
  const texts = [name, cuisine, description, venue.address ?? '', ...tags];
  const hasOneDecimal = Number.isInteger(Math.round(rating * 100) / 10);
  const isHotel = type === 'hotel';
  return [
    ...texts.flatMap(findTypographyMistakes),
    ...listProblems({
      id: !/^[a-z]+(-[a-z]+)*(-\d+)?$/.test(id),
      [`description of ${description.length} letters`]: description.length < 74 || description.length > 204,
      rating: rating < 4 || rating > 4.7 || !hasOneDecimal,
      'number of reviews': reviewCount < 45 || reviewCount > 5071,
      price: ![1, 2, 3].includes(priceLevel),
      phone: !/^\+359( \d+){2,3}$/.test(venue.phone ?? ''),
      hours: hours !== undefined && !/^\d\d:\d\d – \d\d:\d\d$/.test(hours),
      'hotel with opening hours': isHotel && !!hours,
      'cuisine of a hotel': isHotel && cuisine !== 'Хотел',
    }),
  ].map((problem) => `${id}: ${problem}`);
}

test('each venue has a unique id and complete, correct data', () => {
  expect(venues.flatMap(checkVenue)).toEqual([]);
  const ids = venues.map(({ id }) => id);
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});

test('each list belongs to a site, and has its restaurants before its hotels', () => {
  const wrongOrder = lists.filter(([, list]) => {
    const isHotel = list.map(({ type }) => type === 'hotel');
    return isHotel.lastIndexOf(false) > isHotel.indexOf(true);
  });
  expect(wrongOrder.map(([siteId]) => siteId)).toEqual([]);
  expect(lists.filter(([siteId]) => !getSiteById(Number(siteId)))).toEqual([]);
  expect([1, 2, 3, 4, 5].map((siteId) => SITE_RESTAURANTS[siteId]?.length)).toEqual([8, 8, 8, 8, 8]);
});

test('each site has a restaurant and a hotel', () => {
  const incomplete = NTO_100.filter(({ id }) => {
    const siteVenues = SITE_RESTAURANTS[id] ?? [];
    const hotels = siteVenues.filter(({ type }) => type === 'hotel');
    return hotels.length === 0 || hotels.length === siteVenues.length;
  });
  expect(incomplete.map(({ id }) => id)).toEqual([]);
});

test('the phone numbers of invented venues do not exist', () => {
  expect(venues.filter(({ phone }) => !phone?.startsWith('+359 0'))).toEqual([]);
});

test('a release build has no invented venues', () => {
  process.env.EXPO_PUBLIC_EXAMPLES = '';
  jest.isolateModules(() => {
    expect((require('@/data/venues') as typeof import('@/data/venues')).SITE_RESTAURANTS).toEqual({});
  });
  process.env.EXPO_PUBLIC_EXAMPLES = '1';
});
