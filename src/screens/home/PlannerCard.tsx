import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, fade, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PlannerCard({ onPress }: { onPress: () => void }) {
  const t = useLanguageStore((state) => state.t.home);
  return (
    <Card look="dark" onPress={onPress} style={styles.card}>
      <View style={styles.sign}>
        <Icon name="auto-awesome" size={24} color={colors.gold} />
      </View>
      <View style={{ flex: 1 }}>
        <Text kind="name" color={colors.cream}>
          {t.planTrip}
        </Text>
        <Text kind="sub" color={colors.cream2}>
          {t.planTripSub}
        </Text>
      </View>
      <Icon name="chevron-right" size={26} color={colors.gold} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.l,
    marginTop: 14,
    padding: 14,
  },
  sign: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: fade(colors.gold, 0.18),
  },
});
