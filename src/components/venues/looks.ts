import type { IconName } from '@/components/ui/Icon';
import { entry } from '@/data/entry';

interface Look {
  icon: IconName;
  /** A key of the dictionary's section on venues. */
  label: 'restaurantType' | 'hotelType' | 'cafeType';
  color: string;
}

const RESTAURANT: Look = { icon: 'restaurant', label: 'restaurantType', color: '#FF8F00' };

const LOOKS: Readonly<Record<string, Look>> = {
  restaurant: RESTAURANT,
  hotel: { icon: 'hotel', label: 'hotelType', color: '#5C6BC0' },
  cafe: { icon: 'local-cafe', label: 'cafeType', color: '#66BB6A' },
};

/** Partners bring more kinds of business than there are looks. */
export const lookOf = (type: string): Look => entry(LOOKS, type) ?? RESTAURANT;

/** A star that a venue was given. */
export const STAR = '#FF8F00';
export const VISIT = '#5C6BC0';
