import { Tabs } from 'expo-router';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TabLabel } from '@/components/shell/TabLabel';
import { TAB_ENTRIES, TAB_BAR_COLORS } from '@/components/shell/tabs';
import { Icon } from '@/components/ui/Icon';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

const getTabColor = (focused: boolean) => (focused ? TAB_BAR_COLORS.active : TAB_BAR_COLORS.inactive);

/** The tabs of the tab bar, and screens without a tab that only links open. */
export function TabsLayout() {
  const t = useLanguageStore((state) => state.t);
  const { bottom } = useSafeAreaInsets();
  return (
    <Tabs
      // Otherwise going back from a screen without a tab would always open the first tab. Browsers keep every visit in
      // their history; with one for each tab, their back button would show some pages twice and skip others.
      backBehavior={Platform.OS === 'web' ? 'fullHistory' : 'history'}
      screenOptions={{
        headerShown: false,
        // Otherwise the background is light grey until a screen has loaded.
        sceneStyle: { backgroundColor: colors.parchment },
        tabBarActiveTintColor: TAB_BAR_COLORS.active,
        tabBarInactiveTintColor: TAB_BAR_COLORS.inactive,
        tabBarStyle: {
          height: 76 + bottom,
          paddingTop: 8,
          paddingBottom: bottom + 16,
          backgroundColor: TAB_BAR_COLORS.background,
          borderTopColor: TAB_BAR_COLORS.border,
          borderTopWidth: 1,
        },
        // "Leaderboard" needs the full width of a tab on the narrowest phones.
        tabBarItemStyle: { paddingHorizontal: 0 },
        tabBarLabelPosition: 'below-icon',
      }}
    >
      {TAB_ENTRIES.map(({ route, icon, label }) =>
        icon ? (
          <Tabs.Screen
            key={route}
            name={route}
            options={{
              title: label(t),
              tabBarLabel: ({ focused }) => (
                <TabLabel text={label(t)} color={getTabColor(focused)} style={styles.label} />
              ),
              tabBarIcon: ({ focused }) => (
                <View style={styles.icon}>
                  {focused && <View style={styles.activeMark} />}
                  <Icon name={icon} size={26} color={getTabColor(focused)} />
                </View>
              ),
            }}
          />
        ) : (
          <Tabs.Screen key={route} name={route} options={{ href: null }} />
        ),
      )}
    </Tabs>
  );
}

const styles = StyleSheet.create({
  // "Настройки" needs nearly the whole width of its tab on a small phone, past the padding of the button.
  label: { alignSelf: 'stretch', marginHorizontal: -4, maxWidth: '120%' },
  icon: { alignItems: 'center', justifyContent: 'center' },
  activeMark: {
    position: 'absolute',
    // Moves the mark from the icon up to the border of the tab bar.
    top: -14,
    width: 32,
    height: 4,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: colors.madder,
  },
});
