import { StyleSheet, View } from 'react-native';

import { colors, space } from '@/theme';

import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useIsLargeText } from './useIsLargeText';

type Props = { title: string; icon?: IconName; linkText?: string; onLinkPress?: () => void };

/** The title of a section, with a link such as "See all" at its right or, with large text, below it. */
export function SectionTitle({ title, icon, linkText, onLinkPress }: Props) {
  const isLargeText = useIsLargeText();
  return (
    <View style={[styles.row, isLargeText && { flexWrap: 'wrap' }]}>
      {icon && <Icon name={icon} />}
      <Text variant="heading" style={isLargeText ? { flexBasis: '80%', flexGrow: 1 } : { flex: 1 }}>
        {title}
      </Text>
      {linkText && (
        <PressableOpacity onPress={onLinkPress} hitSlop={space.s} style={styles.link}>
          <Text variant="subStrong" color={colors.oak}>
            {linkText}
          </Text>
          <Icon name="chevron-right" size={20} color={colors.oak} />
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    marginTop: space.xxl,
    marginBottom: space.m,
  },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -6 },
});
