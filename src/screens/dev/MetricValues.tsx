import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import type { PerfRating } from '@/services/performance';
import { colors, radius, space, minTouchSize } from '@/theme';

export const RATING_COLORS: Readonly<Record<PerfRating, string>> = {
  good: colors.green,
  warning: colors.discount,
  bad: colors.red,
};

export type LabelledMetric = { label: string; value: string | number; rating?: PerfRating };

export const MetricValues = ({ of }: { of: readonly LabelledMetric[] }) => (
  <View style={styles.figures}>
    {of.map(({ label, value, rating }) => (
      <View key={label} style={styles.figure}>
        <Text variant="name" center color={rating && RATING_COLORS[rating]}>
          {value}
        </Text>
        <Text variant="label" center color={colors.text2}>
          {label}
        </Text>
      </View>
    ))}
  </View>
);

const RATING_LABELS: Record<PerfRating, string> = { good: 'OK', warning: 'WARN', bad: 'LAG' };

export const PerfBadge = ({ rating }: { rating: PerfRating }) => (
  <Text variant="labelStrong" color={RATING_COLORS[rating]}>
    {RATING_LABELS[rating]}
  </Text>
);

type TilesProps = {
  names: readonly string[];
  /** Undefined before the item is measured. */
  valueOf: (name: string) => Omit<LabelledMetric, 'label'> | undefined;
  onPress: (name: string) => void;
  disabled?: boolean;
  testID: string;
};

export const MetricTiles = ({ names, valueOf, onPress, disabled, testID }: TilesProps) => (
  <View style={styles.tiles}>
    {names.map((name) => {
      const { value, rating } = valueOf(name) ?? {};
      return (
        <PressableOpacity
          key={name}
          onPress={() => onPress(name)}
          disabled={disabled}
          testID={`${testID}-${name}`}
          style={[styles.tile, rating && { borderColor: RATING_COLORS[rating] }]}
        >
          <Text variant="subStrong" center numberOfLines={1}>
            {name}
          </Text>
          {value !== undefined && (
            <Text variant="label" color={rating ? RATING_COLORS[rating] : colors.goldDark}>
              {value}
            </Text>
          )}
        </PressableOpacity>
      );
    })}
  </View>
);

export const MetricCard = ({
  name,
  rating,
  of,
}: {
  name: string;
  rating: PerfRating;
  of: readonly LabelledMetric[];
}) => (
  <Card style={{ gap: space.s }} testID={`result-${name}`}>
    <View style={styles.head}>
      <Text variant="strong">{name}</Text>
      <PerfBadge rating={rating} />
    </View>
    <MetricValues of={of} />
  </Card>
);

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  figure: { flexGrow: 1, flexBasis: '28%' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  tile: {
    flexGrow: 1,
    flexBasis: '30%',
    minHeight: minTouchSize + space.m,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderWidth: 1.5,
    borderColor: colors.line,
    borderRadius: radius.chip,
    backgroundColor: colors.paper,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
});
