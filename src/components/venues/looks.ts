import type { IconName } from '@/components/ui/Icon';
import { entry } from '@/data/entry';

interface VenueTypeStyle {
  icon: IconName;
  /** A key of `t.restaurant`. */
  label: 'restaurantType' | 'hotelType' | 'cafeType';
  color: string;
}

const RESTAURANT: VenueTypeStyle = { icon: 'restaurant', label: 'restaurantType', color: '#FF8F00' };

const STYLES: Readonly<Record<string, VenueTypeStyle>> = {
  restaurant: RESTAURANT,
  hotel: { icon: 'hotel', label: 'hotelType', color: '#5C6BC0' },
  cafe: { icon: 'local-cafe', label: 'cafeType', color: '#66BB6A' },
};

/** Partners may have other types of business, which look like restaurants. */
export const lookOf = (type: string): VenueTypeStyle => entry(STYLES, type) ?? RESTAURANT;

export const STAR = '#FF8F00';
export const VISIT = '#5C6BC0';
