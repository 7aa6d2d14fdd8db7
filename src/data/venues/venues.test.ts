import { NTO_100, siteById } from '@/data/sites';
import { typographyFaults } from '@/testing/typography';
import { SITE_RESTAURANTS } from '@/data/venues';
import type { Venue } from './types';

const lists = Object.entries(SITE_RESTAURANTS);
const venues = Object.values(SITE_RESTAURANTS).flat();

function faults(venue: Venue): string[] {
  const { id, name, type, cuisine, description, rating, reviewCount, priceLevel, hours, tags = [] } = venue;
  const texts = [name, cuisine, description, venue.address ?? '', ...tags];
  return [
    ...texts.flatMap(typographyFaults),
    ...(/^[a-z]+(-[a-z]+)*(-\d+)?$/.test(id) ? [] : ['id']),
    ...(description.length >= 74 && description.length <= 204
      ? []
      : [`description of ${description.length}`]),
    ...(rating >= 4 && rating <= 4.7 && Number.isInteger(Math.round(rating * 100) / 10) ? [] : ['rating']),
    ...(reviewCount >= 45 && reviewCount <= 5071 ? [] : ['reviews']),
    ...([1, 2, 3].includes(priceLevel) ? [] : ['price']),
    ...(/^\+359( \d+){2,3}$/.test(venue.phone ?? '') ? [] : ['phone']),
    ...(hours === undefined || /^\d\d:\d\d – \d\d:\d\d$/.test(hours) ? [] : ['hours']),
    ...(hours && type === 'hotel' ? ['a hotel never closes'] : []),
    ...(type === 'hotel' && cuisine !== 'Хотел' ? ['cuisine'] : []),
  ].map((fault) => `${id}: ${fault}`);
}

test('every venue can be shown, rated and told from the others', () => {
  expect(venues.flatMap(faults)).toEqual([]);
  const ids = venues.map(({ id }) => id);
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
});

test('lists belong to sites and name eating places before beds', () => {
  const disordered = lists.filter(([, list]) => {
    const beds = list.map(({ type }) => type === 'hotel');
    return beds.lastIndexOf(false) > beds.indexOf(true);
  });
  expect(disordered.map(([siteId]) => siteId)).toEqual([]);
  expect(lists.filter(([siteId]) => !siteById(Number(siteId)))).toEqual([]);
  expect([1, 2, 3, 4, 5].map((siteId) => SITE_RESTAURANTS[siteId]?.length)).toEqual([8, 8, 8, 8, 8]);
});

test('near every site there is a table and a bed', () => {
  const lacks = (siteId: number, isBed: boolean) =>
    !SITE_RESTAURANTS[siteId]?.some(({ type }) => (type === 'hotel') === isBed);
  expect(NTO_100.filter(({ id }) => lacks(id, false) || lacks(id, true)).map(({ id }) => id)).toEqual([]);
});

test('no telephone number can be rung', () => {
  expect(venues.filter(({ phone }) => !phone?.startsWith('+359 0'))).toEqual([]);
});

test('a released app sends nobody to an invented house', () => {
  process.env.EXPO_PUBLIC_EXAMPLES = '';
  jest.isolateModules(() => {
    expect((require('@/data/venues') as typeof import('@/data/venues')).SITE_RESTAURANTS).toEqual({});
  });
  process.env.EXPO_PUBLIC_EXAMPLES = '1';
});
