import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { countRatingsPerStar } from '@/rules/venues';
import { colors } from '@/theme';

type Props = { ratings: readonly { rating: number }[] };

export const RatingBreakdown = ({ ratings }: Props) => (
  <View style={{ flex: 1, gap: 5 }}>
    {countRatingsPerStar(ratings).map((count, index) => {
      const stars = 5 - index;
      return (
        <View
          key={stars}
          style={styles.row}
          accessible
          accessibilityLabel={`${stars} звезди: ${count}`}
          testID={`bar-${stars}`}
        >
          <Text variant="subStrong" style={[styles.number, { minWidth: 10 }]}>
            {stars}
          </Text>
          <Icon name="star" size={14} color={colors.goldDark} />
          <ProgressBar progress={count / (ratings.length || 1)} height={10} style={{ flex: 1 }} />
          <Text variant="sub" color={colors.text2} style={[styles.number, { minWidth: 18 }]}>
            {count}
          </Text>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  number: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
