import { StyleSheet } from 'react-native';

import { IconWithBackground } from '@/components/ui/IconWithBackground';
import { ListItem } from '@/components/ui/ListItem';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PlannerCard({ onPress }: { onPress: () => void }) {
  const t = useLanguageStore((state) => state.t.home);
  return (
    <ListItem
      variant="dark"
      left={<IconWithBackground icon="auto-awesome" color={colors.gold} />}
      multiline
      title={t.planTrip}
      subtitle={t.planTripSub}
      onPress={onPress}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: 14 },
});
