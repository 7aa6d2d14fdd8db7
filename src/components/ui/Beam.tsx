import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { goBackOrHome } from '@/components/shell/goBackOrHome';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

import { Band } from './Band';
import { CountBadge } from './Chip';
import { Icon, type IconName } from './Icon';
import { RoundButton } from './RoundButton';
import { Text } from './Text';

export type BeamProps = {
  title: string;
  icon?: IconName;
  /** Under the title. */
  line?: string;
  /** At the right end, such as "37/219"; `right` takes anything else. */
  count?: string;
  right?: React.ReactNode;
  /**
   * The round button at the left: back to where the traveller came from, home, the same with a cross, or a way of
   * the page's own. Tabs with an entry on the bar need none.
   */
  back?: 'back' | 'home' | 'close' | (() => void);
  /** Under the title row, on the oak: figures, a bar. */
  children?: React.ReactNode;
};

/** The oak beam at the head of a screen, behind the status bar too, closed by the stitched band. */
export function Beam({ title, icon, line, count, right, back, children }: BeamProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.beam, { paddingTop: top }]}>
      <View style={styles.row}>
        {back && <BackButton to={back} />}
        <View style={styles.middle}>
          <View style={styles.title}>
            {icon && <Icon name={icon} color={colors.gold} size={24} />}
            <Text
              kind={title.length > 16 ? 'name' : 'heading'}
              color={colors.cream}
              accessibilityRole="header"
              numberOfLines={2}
              style={{ flexShrink: 1 }}
            >
              {title}
            </Text>
          </View>
          {line && (
            <Text kind="sub" color={colors.cream2} center>
              {line}
            </Text>
          )}
        </View>
        {right ?? (count ? <CountBadge text={count} /> : back && <View style={{ width: 40 }} />)}
      </View>
      {children}
      <Band />
    </View>
  );
}

const goHome = () => router.navigate('/(tabs)/home');

/** For pages whose head is no beam. */
export function BackButton({ to = 'back' }: { to?: BeamProps['back'] }) {
  const { heroDetail, common } = useLanguageStore((state) => state.t);
  const isCross = to === 'close';
  const go = typeof to === 'function' ? to : to === 'back' ? goBackOrHome : goHome;
  return (
    <RoundButton
      icon={isCross ? 'close' : 'arrow-back'}
      label={isCross ? common.close : heroDetail.back}
      onPress={go}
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
