import { View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { starsOf } from '@/rules/venues';
import { colors } from '@/theme';

type Props = {
  rating: number;
  size?: number;
  /** From how many tenths on half a star is drawn. Without it there are only whole ones. */
  halfFrom?: number;
  color?: string;
  empty?: string;
};

const SIGNS = { full: 'star', half: 'star-half', empty: 'star-border' } as const;

export function Stars({ rating, size = 18, halfFrom, color = colors.gold, empty = colors.edge }: Props) {
  return (
    <View style={{ flexDirection: 'row' }} aria-hidden>
      {starsOf(rating, halfFrom).map((star, index) => (
        <Icon key={index} name={SIGNS[star]} size={size} color={star === 'empty' ? empty : color} />
      ))}
    </View>
  );
}
