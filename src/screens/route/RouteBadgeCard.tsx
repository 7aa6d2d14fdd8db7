import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { RouteBadge } from '@/data/routes/types';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

type Props = { badge: RouteBadge; color: string; isWon: boolean };

/** The badge for completing the route. */
export function RouteBadgeCard({ badge, color, isWon }: Props) {
  const t = useLanguageStore((state) => state.t.missions);
  const tc = useTc();
  return (
    <Card style={styles.card} testID="route-badge">
      <Text variant="heading">{t.routeReward}</Text>
      <View style={styles.row}>
        <IconWithBackground
          icon={badge.icon}
          color={color}
          backgroundColor={colors.transparent}
          size={56}
          style={[styles.badge, { borderColor: color }, !isWon && { opacity: 0.3 }]}
        />
        <View style={{ flex: 1 }}>
          <Text variant="name" style={!isWon && { opacity: 0.45 }}>
            {tc(badge.name)}
          </Text>
          {/* Darker than the name of the badge, because this instruction has to be readable. */}
          <Text variant="sub" color={colors.text2}>
            {isWon ? t.routeCompleted : t.collectGoldToUnlock}
          </Text>
        </View>
        <Icon name={isWon ? 'check-circle' : 'lock'} size={24} color={isWon ? colors.green : colors.text2} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: space.m, padding: space.l, gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  badge: { borderWidth: 3 },
});
