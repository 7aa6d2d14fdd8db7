import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBackOrHome } from '@/components/shell/goBackOrHome';
import { colors, DOUBLE_TAP_MS, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { EmbroideryStrip } from './EmbroideryStrip';
import { CountBadge } from './Chip';
import { Icon, type IconName } from './Icon';
import { IconButton } from './IconButton';
import { Text } from './Text';

export type ScreenHeaderProps = {
  title: string;
  icon?: IconName;
  subtitle?: string;
  /** A counter at the right end, such as "37/219". `right` replaces it. */
  count?: string;
  right?: React.ReactNode;
  /**
   * The button at the left end: "back" returns to the previous page, "home" and "close" open the home tab, and "close"
   * shows a cross. A function replaces the navigation. Screens on the tab bar need no button.
   */
  back?: 'back' | 'home' | 'close' | (() => void);
  /** Below the title, such as figures or a progress bar. */
  children?: React.ReactNode;
};

/** The dark header of a screen. It also fills the area behind the status bar. */
export function ScreenHeader({ title, icon, subtitle, count, right, back, children }: ScreenHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.beam, { paddingTop: top }]}>
      <View style={styles.row}>
        {back && <BackButton to={back} />}
        <View style={styles.middle}>
          <View style={styles.title}>
            {icon && <Icon name={icon} color={colors.gold} size={24} />}
            <Text
              variant={title.length > 16 ? 'name' : 'heading'}
              color={colors.cream}
              accessibilityRole="header"
              numberOfLines={3}
              keepWords
              style={{ flexShrink: 1 }}
            >
              {title}
            </Text>
          </View>
          {subtitle && (
            <Text variant="sub" color={colors.cream2} center>
              {subtitle}
            </Text>
          )}
        </View>
        {right ?? (count ? <CountBadge text={count} /> : back && <View style={{ width: 40 }} />)}
      </View>
      {children}
      <EmbroideryStrip />
    </View>
  );
}

let lastPressTime = -Infinity;

/** The second tap of a double tap hits the back button of the page to which the first one led. */
function isDoubleTap(): boolean {
  const previousTime = lastPressTime;
  lastPressTime = performance.now();
  return lastPressTime - previousTime < DOUBLE_TAP_MS;
}

/** The back button alone, for pages with a header of their own. */
export function BackButton({ to = 'back' }: { to?: ScreenHeaderProps['back'] }) {
  const { heroDetail, common } = useLanguageStore((state) => state.t);
  const isClose = to === 'close';
  const navigate = () => {
    if (isDoubleTap()) return;
    if (typeof to === 'function') to();
    else if (to === 'back') goBackOrHome();
    else router.navigate('/(tabs)/home');
  };
  return (
    <IconButton
      icon={isClose ? 'close' : 'arrow-back'}
      label={isClose ? common.close : heroDetail.back}
      onPress={navigate}
      testID="back"
    />
  );
}

const styles = StyleSheet.create({
  beam: { backgroundColor: colors.oak },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
  },
  middle: { flex: 1, paddingVertical: space.s },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
});
