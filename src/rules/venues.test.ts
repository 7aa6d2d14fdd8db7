import { SITE_RESTAURANTS } from '@/data/venues';

import {
  applyVenueCorrections,
  filterRestaurants,
  filterLodgings,
  getStarFillings,
  venueFromBusiness,
  type BusinessListing,
} from './venues';

const business: BusinessListing = {
  id: 'b1',
  name: 'Къща „Двете цепеници"',
  type: 'chalet',
  description: null,
  city: 'Рила',
  address: 'ул. Първа 5',
  phone: null,
  opening_hours: { mon: '08:00–20:00' },
  discount_percent: 15,
  discount_conditions: 'При две нощувки',
  business_photos: [
    { photo_url: 'second.jpg', sort_order: 2 },
    { photo_url: 'first.jpg', sort_order: 1 },
  ],
  business_ratings: [{ rating: 5 }, { rating: 4 }, { rating: 4 }],
};

test('converts a partner’s listing into a venue', () => {
  const house = venueFromBusiness(business);
  expect(house).toMatchObject({
    type: 'hotel',
    rating: 4.3,
    reviewCount: 3,
    address: 'Рила, ул. Първа 5',
    hours: '08:00–20:00',
    image: { uri: 'first.jpg' },
    tags: ['Препоръчан', '-15% отстъпка'],
    discountConditions: 'При две нощувки',
  });
  const emptyVenue = venueFromBusiness({
    ...business,
    type: 'cafe',
    opening_hours: null,
    discount_percent: 0,
    business_photos: [],
    business_ratings: [],
  });
  expect(emptyVenue).toMatchObject({ rating: 0, hours: undefined, image: undefined, tags: ['Препоръчан'] });
  expect(filterLodgings([house, emptyVenue])).toEqual([house]);
  expect(filterRestaurants([house, emptyVenue])).toEqual([emptyVenue]);
});

test.each([
  [{ monday: { open: '09:00', close: '18:00' } }, undefined],
  [{ monday: null, all: '09:00 – 18:00' }, '09:00 – 18:00'],
  ['09:00 – 18:00', '09:00 – 18:00'],
  [[], undefined],
  [24, undefined],
])('reads the first text from the opening hours %j', (opening_hours, hours) => {
  expect(venueFromBusiness({ ...business, opening_hours }).hours).toBe(hours);
});

test('removes closed venues and applies corrected texts', () => {
  const [first, second, third] = SITE_RESTAURANTS[1]!;
  const override = {
    restaurant_id: second!.id,
    name: '',
    description: null,
    phone: null,
    hours: '10:00 – 18:00',
    address: null,
  };
  const today = applyVenueCorrections([first!, second!, third!], new Set([first!.id, 'b1']), [override]);
  expect(today).toEqual([{ ...second, hours: '10:00 – 18:00' }, third]);
});

test.each([
  [4.3, 3, 4, 'half'],
  [1.3, 3, 1, 'half'],
  [4.2, 3, 4, 'empty'],
  [3.5, 5, 3, 'half'],
  [3.4, 5, 3, 'empty'],
  [0, 3, 0, 'empty'],
] as const)('%f shows a half star from %i tenths on: %i full, then %s', (rating, halfFrom, full, next) => {
  const stars = getStarFillings(rating, halfFrom);
  expect(stars.filter((star) => star === 'full')).toHaveLength(full);
  expect(stars[full]).toBe(next);
});
