import { View } from 'react-native';

import { Text } from '@/components/ui/Text';
import { Stars } from '@/components/venues/Stars';
import { averageText } from '@/rules/venues';
import { colors } from '@/theme';

type Props = { average: number; count: string; starSize?: number };

export const Average = ({ average, count, starSize }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <Text kind="brand" color={colors.goldDark} testID="average">
      {averageText(average)}
    </Text>
    <Stars rating={Math.round(average)} size={starSize} />
    <Text kind="sub" color={colors.text2}>
      {count}
    </Text>
  </View>
);
