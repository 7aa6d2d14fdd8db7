import { View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { RatingStars } from '@/components/venues/RatingStars';
import { formatAverage } from '@/rules/venues';
import { colors } from '@/theme';

type Props = { average: number; count: string; starSize?: number };

export const AverageRating = ({ average, count, starSize }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <Text variant="brand" color={colors.goldDark} testID="average">
      {formatAverage(average)}
    </Text>
    <RatingStars rating={Math.round(average)} size={starSize} />
    <Text variant="sub" color={colors.text2}>
      {count}
    </Text>
  </View>
);
