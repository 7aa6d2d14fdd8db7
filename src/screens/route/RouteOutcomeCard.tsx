import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** How the historical events of the route ended. */
export function RouteOutcomeCard({ outcome }: { outcome: string }) {
  const t = useLanguageStore((state) => state.t.missions);
  const tc = useTc();
  return (
    <Card variant="fact" style={styles.card}>
      <View style={styles.title}>
        <Icon name="emoji-events" size={24} color={colors.goldDark} />
        <Text variant="heading">{t.outcomeTitle}</Text>
      </View>
      <Text>{tc(outcome)}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: space.m, padding: space.l, gap: space.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
