import { StyleSheet } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useLoaded } from '@/components/ui/useLoaded';
import { countFinishers } from '@/services/server/finishers';
import { colors } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** How many players have visited every site. */
export function Finishers({ visits }: { visits: number }) {
  const t = useLanguageStore((state) => state.t.victory);
  const { value: count } = useLoaded(countFinishers, visits);
  return (
    <Card style={styles.card} testID="finishers">
      <Icon name="emoji-events" size={32} color={colors.gold} />
      <Text center style={{ flex: 1 }}>
        {t.counterPrefix}
        <Text kind="number" color={colors.goldDark}>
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
