import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Disc } from '@/components/ui/Disc';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import type { RouteBadge } from '@/data/routes/types';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** The locked badge for completing the route. */
export function RewardCard({ badge, color }: { badge: RouteBadge; color: string }) {
  const t = useLanguageStore((state) => state.t.missions);
  const tc = useTc();
  return (
    <Card style={styles.card}>
      <Text kind="heading">{t.routeReward}</Text>
      <View style={styles.row}>
        <Disc
          icon={badge.icon}
          color={color}
          ground={colors.clear}
          size={56}
          style={[styles.badge, { borderColor: color }]}
        />
        <View style={{ flex: 1 }}>
          <Text kind="name" style={styles.faint}>
            {tc(badge.name)}
          </Text>
          {/* Darker than the name of the badge, because this instruction has to be readable. */}
          <Text kind="sub" color={colors.text2}>
            {t.collectGoldToUnlock}
          </Text>
        </View>
        <Icon name="lock" size={24} color={colors.text2} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: space.m, padding: space.l, gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  badge: { borderWidth: 3, opacity: 0.3 },
  faint: { opacity: 0.45 },
});
