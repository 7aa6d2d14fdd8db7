import { StyleSheet } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { countPlayersWithVisits } from '@/services/server/countPlayersWithVisits';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** How many players have visited every site. */
export function FinisherCount({ visits }: { visits: number }) {
  const t = useLanguageStore((state) => state.t.victory);
  const { value: count } = useAsyncData(countPlayersWithVisits, visits);
  return (
    <Card style={styles.card} testID="finishers">
      <Icon name="emoji-events" size={32} color={colors.gold} />
      <Text center style={{ flex: 1 }}>
        {t.counterPrefix}
        <Text variant="number" color={colors.goldDark}>
          {count ?? '...'}
        </Text>
        {t.counterSuffix}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, borderColor: colors.gold },
});
