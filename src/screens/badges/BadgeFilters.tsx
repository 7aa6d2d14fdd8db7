import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { Text } from '@/components/ui/Text';
import { RARITY_CONFIG } from '@/data/rarity';
import { colors, withOpacity, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { BADGE_TYPES, type BadgeFilter, getBadgeTypeIcon } from './badgeTypes';

/** The colors of the rarities. */
export function RarityLegend() {
  const t = useLanguageStore((state) => state.t.badges);
  const tc = useTc();
  return (
    <View style={styles.legend}>
      <Text variant="labelStrong">{t.legend}</Text>
      {Object.values(RARITY_CONFIG).map(({ labelBg, color }) => (
        <View key={labelBg} style={styles.rarity}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text variant="label">{tc(labelBg)}</Text>
        </View>
      ))}
    </View>
  );
}

type Props = { chosen: BadgeFilter; onChoose: (filter: BadgeFilter) => void };

export function BadgeFilters({ chosen, onChoose }: Props) {
  const t = useLanguageStore((state) => state.t.badges);
  const names: Record<BadgeFilter, string> = {
    all: t.all,
    hero: t.heroFilter,
    visit: t.visitFilter,
    region: t.regionFilter,
    points: t.pointsFilter,
    secret: t.secretFilter,
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.filters}
      contentContainerStyle={{ gap: space.s, paddingHorizontal: space.l }}
      accessibilityRole="tablist"
    >
      {(['all', ...BADGE_TYPES] as const).map((filter) => {
        const isChosen = filter === chosen;
        return (
          <PressableOpacity
            key={filter}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChoose(filter)}
            testID={`filter-${filter}`}
            style={[styles.filter, isChosen && styles.chosen]}
          >
            {filter !== 'all' && (
              <Icon name={getBadgeTypeIcon(filter)} size={18} color={isChosen ? colors.gold : colors.text2} />
            )}
            <Text variant="subStrong" color={isChosen ? colors.goldLight : colors.ink}>
              {names[filter]}
            </Text>
          </PressableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.m,
    rowGap: 2,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.chip,
    backgroundColor: colors.paper,
  },
  rarity: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: withOpacity(colors.ink, 0.35) },
  filters: { flexGrow: 0, marginHorizontal: -space.l },
  filter: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.round,
    backgroundColor: colors.paper,
  },
  chosen: { borderColor: colors.oak, backgroundColor: colors.oak },
});
