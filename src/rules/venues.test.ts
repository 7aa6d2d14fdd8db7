import { placesToEat, placesToStay, venueFromBusiness, type BusinessRow } from './venues';

const business: BusinessRow = {
  id: 'b1',
  name: 'Къща „Двете цепеници"',
  type: 'guest_house',
  description: null,
  address: 'Рила',
  phone: null,
  opening_hours: { mon: '08:00–20:00' },
  discount_percent: 15,
  business_photos: [
    { photo_url: 'second.jpg', sort_order: 2 },
    { photo_url: 'first.jpg', sort_order: 1 },
  ],
  business_ratings: [{ rating: 5 }, { rating: 4 }, { rating: 4 }],
};

test('a partner becomes a venue like those of the directory', () => {
  const house = venueFromBusiness(business);
  expect(house).toMatchObject({
    type: 'hotel',
    rating: 4.3,
    reviewCount: 3,
    hours: '08:00–20:00',
    image: { uri: 'first.jpg' },
    tags: ['Препоръчан', '-15% отстъпка'],
  });
  const bare = venueFromBusiness({
    ...business,
    type: 'cafe',
    opening_hours: null,
    discount_percent: 0,
    business_photos: [],
    business_ratings: [],
  });
  expect(bare).toMatchObject({ rating: 0, hours: undefined, image: undefined, tags: ['Препоръчан'] });
  expect(placesToStay([house, bare])).toEqual([house]);
  expect(placesToEat([house, bare])).toEqual([bare]);
});
