import { router, type Href } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { colors, maxContentWidth, withOpacity, radius, minTouchSize } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { TabLabel } from './TabLabel';
import { TAB_BAR_COLORS, TAB_ENTRIES } from './tabs';

/** The padding that a page needs at its end, so that the bar covers none of its content. */
export const FLOATING_TAB_BAR_SPACE = 96;

/** A tab bar for pages outside the tabs. No tab is selected. */
export function FloatingTabBar() {
  const t = useLanguageStore((state) => state.t);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { bottom: bottom + 10 }]} accessibilityRole="tablist">
      {TAB_ENTRIES.map(
        ({ route, icon, label }) =>
          icon && (
            <PressableOpacity
              key={route}
              accessibilityRole="tab"
              onPress={() => router.dismissTo(`/(tabs)/${route.replace('/index', '')}` as Href)}
              style={styles.tab}
              testID={`tab-${route.replace('/index', '')}`}
            >
              <Icon name={icon} size={24} color={TAB_BAR_COLORS.inactive} />
              <TabLabel text={label(t)} color={TAB_BAR_COLORS.inactive} />
            </PressableOpacity>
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
    maxWidth: maxContentWidth.wide,
    marginHorizontal: 'auto',
    flexDirection: 'row',
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.gold,
    borderRadius: radius.prize,
    backgroundColor: TAB_BAR_COLORS.background,
    boxShadow: `0 6px 18px ${withOpacity(colors.ink, 0.35)}`,
  },
  tab: {
    flex: 1,
    minHeight: minTouchSize,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 1,
  },
});
