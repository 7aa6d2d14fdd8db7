import { StyleSheet } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Disc } from '@/components/ui/Disc';
import type { IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

/** Shown in a tab whose texts are not written yet. */
export function ComingCard({ icon, text }: { icon: IconName; text: string }) {
  return (
    <Card prize style={styles.card}>
      <Disc icon={icon} size={88} ground={colors.paperDim} />
      <Text center color={colors.text2}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.l, paddingVertical: space.xxl, paddingHorizontal: space.xl },
});
