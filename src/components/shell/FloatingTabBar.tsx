import { router, type Href } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/ui/Icon';
import { Press } from '@/components/ui/Press';
import { colors, column, fade, radius, touch } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { TabLabel } from './TabLabel';
import { TAB_BAR, TAB_ENTRIES } from './tabs';

/** The padding that a page needs at its end, so that the bar covers none of its content. */
export const FLOATING_BAR = 96;

/** A tab bar for pages outside the tabs. No tab is selected. */
export function FloatingTabBar() {
  const t = useLanguageStore((state) => state.t);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { bottom: bottom + 10 }]} accessibilityRole="tablist">
      {TAB_ENTRIES.map(
        ({ route, icon, label }) =>
          icon && (
            <Press
              key={route}
              accessibilityRole="tab"
              onPress={() => router.dismissTo(`/(tabs)/${route.replace('/index', '')}` as Href)}
              style={styles.tab}
              testID={`tab-${route.replace('/index', '')}`}
            >
              <Icon name={icon} size={24} color={TAB_BAR.idle} />
              <TabLabel text={label(t)} color={TAB_BAR.idle} />
            </Press>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    left: 10,
    right: 10,
    maxWidth: column.wide,
    marginHorizontal: 'auto',
    flexDirection: 'row',
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.gold,
    borderRadius: radius.prize,
    backgroundColor: TAB_BAR.ground,
    boxShadow: `0 6px 18px ${fade(colors.ink, 0.35)}`,
  },
  tab: { flex: 1, minHeight: touch, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
