import { StyleSheet, View } from 'react-native';

import { colors, space } from '@/theme';

import { Icon, type IconName } from './Icon';
import { Press } from './Press';
import { Text } from './Text';
import { useLargeType } from './useLargeType';

type Props = { title: string; icon?: IconName; link?: string; onLink?: () => void };

/** The title of a section, with a link such as "See all" at its right or, with large text, below it. */
export function SectionTitle({ title, icon, link, onLink }: Props) {
  const isLargeText = useLargeType();
  return (
    <View style={[styles.row, isLargeText && { flexWrap: 'wrap' }]}>
      {icon && <Icon name={icon} />}
      <Text kind="heading" style={isLargeText ? { flexBasis: '80%', flexGrow: 1 } : { flex: 1 }}>
        {title}
      </Text>
      {link && (
        <Press onPress={onLink} hitSlop={space.s} style={styles.link}>
          <Text kind="subStrong" color={colors.oak}>
            {link}
          </Text>
          <Icon name="chevron-right" size={20} color={colors.oak} />
        </Press>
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
