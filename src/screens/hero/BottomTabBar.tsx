import { router, type Href } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TabLabel } from '@/components/shell/TabLabel';
import { TAB_BAR_COLORS } from '@/components/shell/tabs';
import { Icon, type IconName } from '@/components/ui/Icon';
import { PressableOpacity } from '@/components/ui/PressableOpacity';
import { useLanguageStore, type Dictionary } from '@/translations/useLanguageStore';

const TABS: readonly [route: Href, icon: IconName, label: (t: Dictionary) => string][] = [
  ['/(tabs)/home', 'home', (t) => t.tabs.home],
  ['/(tabs)/map', 'map', (t) => t.heroDetail.map],
  ['/(tabs)/leaderboard', 'emoji-events', (t) => t.leaderboard.title],
  ['/points-shop', 'storefront', (t) => t.home.shopLabel],
  ['/(tabs)/chat', 'explore', (t) => t.tabs.aiGuide],
  ['/(tabs)/settings', 'settings', (t) => t.settings.title],
];

/** The hero page covers the app's tab bar, so it has one of its own. */
export function BottomTabBar() {
  const t = useLanguageStore((state) => state.t);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {TABS.map(([route, icon, label]) => (
        <PressableOpacity key={icon} onPress={() => router.navigate(route)} style={styles.entry}>
          <Icon name={icon} size={24} color={TAB_BAR_COLORS.inactive} />
          <TabLabel text={label(t)} color={TAB_BAR_COLORS.inactive} />
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 62,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: TAB_BAR_COLORS.border,
    backgroundColor: TAB_BAR_COLORS.background,
  },
  entry: {
    flex: 1,
    minHeight: 61,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 1,
  },
});
