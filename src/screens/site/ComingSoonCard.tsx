import { StyleSheet } from 'react-native';

import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import type { IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';

/** Shown in a tab whose texts are not written yet. */
export function ComingSoonCard({ icon, text }: { icon: IconName; text: string }) {
  return (
    <Card goldFrame style={styles.card}>
      <IconWithBackground icon={icon} size={88} backgroundColor={colors.paperDim} />
      <Text center color={colors.text2}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: space.l, paddingVertical: space.xxl, paddingHorizontal: space.xl },
});
