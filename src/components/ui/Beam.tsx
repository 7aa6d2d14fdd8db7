import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, space } from '@/theme';

import { Band } from './Band';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';

type Props = {
  title: string;
  icon?: IconName;
  left?: React.ReactNode;
  right?: React.ReactNode;
  children?: React.ReactNode;
};

/** The oak beam at the head of a screen, behind the status bar too, closed by the stitched band. */
export function Beam({ title, icon, left, right, children }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.beam, { paddingTop: top }]}>
      <View style={styles.row}>
        {left}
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
        {right ?? (left && <View style={{ width: 40 }} />)}
      </View>
      {children}
      <Band />
    </View>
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
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingVertical: space.s,
  },
});
