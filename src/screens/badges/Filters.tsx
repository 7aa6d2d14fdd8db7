import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { Text } from '@/components/ui/Text';
import { RARITY_CONFIG } from '@/data/rarity';
import { colors, fade, radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

import { FAMILIES, type Filter, iconOf } from './families';

/** The colours of the rarities. */
export function Legend() {
  const t = useLanguageStore((state) => state.t.badges);
  const tc = useTc();
  return (
    <View style={styles.legend}>
      <Text kind="labelStrong">{t.legend}</Text>
      {Object.values(RARITY_CONFIG).map(({ labelBg, color }) => (
        <View key={labelBg} style={styles.rarity}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text kind="label">{tc(labelBg)}</Text>
        </View>
      ))}
    </View>
  );
}

type Props = { chosen: Filter; onChoose: (filter: Filter) => void };

export function Filters({ chosen, onChoose }: Props) {
  const t = useLanguageStore((state) => state.t.badges);
  const names: Record<Filter, string> = {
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
      {(['all', ...FAMILIES] as const).map((filter) => {
        const isChosen = filter === chosen;
        return (
          <Press
            key={filter}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChoose(filter)}
            testID={`filter-${filter}`}
            style={[styles.filter, isChosen && styles.chosen]}
          >
            {filter !== 'all' && (
              <Icon name={iconOf(filter)} size={18} color={isChosen ? colors.gold : colors.text2} />
            )}
            <Text kind="subStrong" color={isChosen ? colors.goldLight : colors.ink}>
              {names[filter]}
            </Text>
          </Press>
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
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: fade(colors.ink, 0.35) },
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
