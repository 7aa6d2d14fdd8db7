import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { ProgressBar } from '@/components/ui/ProgressBar';
import { Text } from '@/components/ui/Text';
import { starCounts } from '@/rules/venues';
import { colors } from '@/theme';

type Props = { ratings: readonly { rating: number }[] };

/** Five bars, from five stars down to one. */
export const Breakdown = ({ ratings }: Props) => (
  <View style={{ flex: 1, gap: 5 }}>
    {starCounts(ratings).map((count, index) => (
      <View
        key={index}
        style={styles.row}
        accessible
        accessibilityLabel={`${5 - index} звезди: ${count}`}
        testID={`bar-${5 - index}`}
      >
        <Text kind="subStrong" style={[styles.figure, { minWidth: 10 }]}>
          {5 - index}
        </Text>
        <Icon name="star" size={14} color={colors.goldDark} />
        <ProgressBar share={count / (ratings.length || 1)} height={10} style={{ flex: 1 }} />
        <Text kind="sub" color={colors.text2} style={[styles.figure, { minWidth: 18 }]}>
          {count}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  figure: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
