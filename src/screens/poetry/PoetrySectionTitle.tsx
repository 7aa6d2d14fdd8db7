import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

export function PoetrySectionTitle({ icon, title, text }: { icon: IconName; title: string; text: string }) {
  return (
    <View style={styles.divider}>
      <View style={styles.line}>
        <View style={styles.rule} />
        <Icon name={icon} size={24} />
        <Text variant="heading">{title}</Text>
        <View style={styles.rule} />
      </View>
      <Text variant="sub" center color={colors.text2}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { marginTop: space.xxl, marginBottom: space.m, gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  rule: { flex: 1, height: 2, backgroundColor: colors.edge },
});
