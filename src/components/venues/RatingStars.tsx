import { View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { getStarFillings } from '@/rules/venues';
import { colors } from '@/theme';

type Props = {
  rating: number;
  size?: number;
  /** The number of tenths from which a half star is shown. Without it there are only full stars. */
  halfFrom?: number;
  color?: string;
  empty?: string;
};

const ICONS = { full: 'star', half: 'star-half', empty: 'star-border' } as const;

export function RatingStars({
  rating,
  size = 18,
  halfFrom,
  color = colors.gold,
  empty = colors.edge,
}: Props) {
  return (
    <View style={{ flexDirection: 'row' }} aria-hidden>
      {getStarFillings(rating, halfFrom).map((star, index) => (
        <Icon key={index} name={ICONS[star]} size={size} color={star === 'empty' ? empty : color} />
      ))}
    </View>
  );
}
