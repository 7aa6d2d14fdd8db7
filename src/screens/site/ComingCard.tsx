import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

/** Stands in a tab whose texts nobody has written yet. */
export function ComingCard({ icon, text }: { icon: IconName; text: string }) {
  return (
    <Card prize style={styles.card}>
      <View style={styles.sign}>
        <Icon name={icon} size={44} />
      </View>
      <Text center color={colors.text2}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.l, paddingVertical: space.xxl, paddingHorizontal: space.xl },
  sign: {
    width: 96,
    height: 96,
    borderRadius: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.paperDim,
  },
});
