import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { TripBudget } from '@/rules/tripPlan';
import { colors, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** SVG path of the torn paper edge. */
const TORN_EDGE = `M0 0${'l5 9l5 -9'.repeat(40)}Z`;

export function TripCosts({ budget, people }: { budget: TripBudget; people: number }) {
  const t = useLanguageStore((state) => state.t.tripPlanner);
  const rows = [
    { label: t.fuel, euros: budget.fuel },
    { label: `${t.admissionFees} (x${people})`, euros: budget.admission },
    { label: `${t.food} (x${people})`, euros: budget.food },
  ];
  if (budget.hotel > 0) rows.push({ label: t.accommodation, euros: budget.hotel });
  return (
    <View testID="bill">
      <View style={styles.bill}>
        <View style={styles.title}>
          <Icon name="account-balance-wallet" />
          <Text variant="heading" style={{ flex: 1 }}>
            {`${t.estimatedBudget} (${people} ${people === 1 ? t.person : t.people})`}
          </Text>
        </View>
        {rows.map(({ label, euros }) => (
          <View key={label} style={styles.row}>
            <Text style={{ flexShrink: 1 }}>{label}</Text>
            <View style={styles.dottedLine} />
            <Text variant="rowNumber">{`${euros} €`}</Text>
          </View>
        ))}
        <View style={[styles.row, styles.total]}>
          <Text variant="heading" style={{ flex: 1 }} accessibilityRole="none">
            {t.total}
          </Text>
          <Text variant="title" accessibilityRole="none">{`${budget.total} €`}</Text>
        </View>
      </View>
      <Svg width="100%" height={10} viewBox="0 0 400 10" preserveAspectRatio="none">
        <Path d={TORN_EDGE} fill={colors.field} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  bill: {
    gap: space.s,
    padding: space.l,
    paddingBottom: space.m,
    borderTopLeftRadius: radius.card,
    borderTopRightRadius: radius.card,
    backgroundColor: colors.field,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.s },
  dottedLine: {
    flex: 1,
    minWidth: space.l,
    marginBottom: 6,
    borderBottomWidth: 2,
    borderStyle: 'dotted',
    borderColor: colors.edge,
  },
  total: { alignItems: 'center', paddingTop: space.s, borderTopWidth: 2, borderTopColor: colors.oak },
});
