import { entry } from '@/data/entry';
import type { Venue } from '@/data/venues/types';

/** A checked listing of a business partner, with what hangs on it. */
export interface BusinessRow {
  id: string;
  name: string;
  type: string;
  description: string | null;
  address: string;
  phone: string | null;
  /** Filled in by hand, so it may hold anything. */
  opening_hours: unknown;
  discount_percent: number;
  business_photos: readonly { photo_url: string; sort_order: number }[];
  business_ratings: readonly { rating: number }[];
}

/** New texts for a venue of the directory. An empty one leaves the old text. */
export interface VenueOverride {
  restaurant_id: string;
  name: string | null;
  description: string | null;
  phone: string | null;
  hours: string | null;
  address: string | null;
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

/** Tags that the list shows in a way of their own. */
export const RECOMMENDED = 'Препоръчан';
const DISCOUNT = /^-(\d+)% отстъпка$/;
export const discountOf = (tag: string): number => Number(DISCOUNT.exec(tag)?.[1] ?? 0);

/** Only partners are real, and every partner is recommended. */
export const isExample = ({ tags }: Venue): boolean => !tags?.includes(RECOMMENDED);

const hoursOf = (hours: unknown) =>
  [hours, ...Object.values(Object(hours))].find((one): one is string => typeof one === 'string');

export function venueFromBusiness(business: BusinessRow): Venue {
  const { id, name, type, address, discount_percent: discount } = business;
  const ratings = business.business_ratings.map((row) => row.rating);
  const sum = ratings.reduce((total, rating) => total + rating, 0);
  const [photo] = [...business.business_photos].sort((a, b) => a.sort_order - b.sort_order);
  return {
    id,
    name,
    type: type === 'guest_house' ? 'hotel' : type,
    cuisine: business.description ?? '',
    description: business.description ?? '',
    rating: Math.round((sum * 10) / (ratings.length || 1)) / 10,
    reviewCount: ratings.length,
    priceLevel: 2,
    address,
    phone: business.phone ?? undefined,
    hours: hoursOf(business.opening_hours),
    image: photo && { uri: photo.photo_url },
    tags: [RECOMMENDED, ...(discount > 0 ? [`-${discount}% отстъпка`] : [])],
  };
}

/** The directory as it is today: some venues have closed, others have a new name or new hours. */
export function corrected(
  venues: readonly Venue[],
  hiddenIds: ReadonlySet<string>,
  overrides: readonly VenueOverride[],
): Venue[] {
  const byId = Object.fromEntries(overrides.map((override) => [override.restaurant_id, override]));
  return venues
    .filter(({ id }) => !hiddenIds.has(id))
    .map((venue) => {
      const { name, description, phone, hours, address } = entry(byId, venue.id) ?? {};
      return {
        ...venue,
        name: name || venue.name,
        description: description || venue.description,
        phone: phone || venue.phone,
        hours: hours || venue.hours,
        address: address || venue.address,
      };
    });
}

export const priceLabel = (level: number): string => ['€', '€€'][level - 1] ?? '€€€';

/**
 * Five stars for a rating with one decimal. A half one stands from `halfFrom` tenths on. Tenths, because 4.3 - 4 is
 * less than 0.3 for a computer.
 */
export function starsOf(rating: number, halfFrom = 10): ('full' | 'half' | 'empty')[] {
  const tenths = Math.round(rating * 10);
  return [0, 10, 20, 30, 40].map((before) =>
    tenths - before >= 10 ? 'full' : tenths - before >= halfFrom ? 'half' : 'empty',
  );
}

/** How many gave five stars, four, and so on down to one. */
export const starCounts = (ratings: readonly { rating: number }[]): number[] =>
  [5, 4, 3, 2, 1].map((stars) => ratings.filter(({ rating }) => rating === stars).length);

/** A partner's average as it is written. */
export const averageText = (average: number): string => (average > 0 ? average.toFixed(1) : '—');
