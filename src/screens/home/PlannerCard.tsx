import { StyleSheet } from 'react-native';

import { Disc } from '@/components/ui/Disc';
import { EntryRow } from '@/components/ui/EntryRow';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PlannerCard({ onPress }: { onPress: () => void }) {
  const t = useLanguageStore((state) => state.t.home);
  return (
    <EntryRow
      look="dark"
      sign={<Disc icon="auto-awesome" color={colors.gold} />}
      name={t.planTrip}
      line={t.planTripSub}
      onPress={onPress}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: 14 },
});
