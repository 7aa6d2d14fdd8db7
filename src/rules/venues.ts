import type { Venue } from '@/data/venues/types';

/** A checked listing of a business partner, with what hangs on it. */
export interface BusinessRow {
  id: string;
  name: string;
  type: string;
  description: string | null;
  address: string;
  phone: string | null;
  opening_hours: Readonly<Record<string, string>> | null;
  discount_percent: number;
  business_photos: readonly { photo_url: string; sort_order: number }[];
  business_ratings: readonly { rating: number }[];
}

/** Every other type of venue is a place to eat. */
export const LODGING_TYPES: ReadonlySet<string> = new Set([
  'hotel',
  'guest_house',
  'apartment',
  'hostel',
  'villa',
  'chalet',
  'camping',
]);

export const placesToStay = (venues: readonly Venue[]): Venue[] =>
  venues.filter((venue) => LODGING_TYPES.has(venue.type));

export const placesToEat = (venues: readonly Venue[]): Venue[] =>
  venues.filter((venue) => !LODGING_TYPES.has(venue.type));

export function venueFromBusiness(business: BusinessRow): Venue {
  const { id, name, type, address, discount_percent: discount } = business;
  const ratings = business.business_ratings.map((row) => row.rating);
  const mean = ratings.reduce((sum, rating) => sum + rating, 0) / (ratings.length || 1);
  const [photo] = [...business.business_photos].sort((a, b) => a.sort_order - b.sort_order);
  return {
    id,
    name,
    type: type === 'guest_house' ? 'hotel' : type,
    cuisine: business.description ?? '',
    description: business.description ?? '',
    rating: Math.round(mean * 10) / 10,
    reviewCount: ratings.length,
    priceLevel: 2,
    address,
    phone: business.phone ?? undefined,
    hours: Object.values(business.opening_hours ?? {})[0],
    image: photo && { uri: photo.photo_url },
    tags: ['Препоръчан', ...(discount > 0 ? [`-${discount}% отстъпка`] : [])],
  };
}
