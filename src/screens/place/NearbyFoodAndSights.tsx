import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/ui/Card';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useIsLargeText } from '@/components/ui/useIsLargeText';
import type { PlaceDetail } from '@/data/places/details';
import { colors, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';
import { useTc } from '@/translations/useTc';

/** Food and sights near the place, in two columns. */
export function NearbyFoodAndSights({ place }: { place: PlaceDetail }) {
  const t = useLanguageStore((state) => state.t.place);
  const isLarge = useIsLargeText();
  return (
    <Card style={[styles.columns, isLarge && { flexDirection: 'column' }]}>
      <View style={styles.column}>
        <Text variant="name">{t.eat}</Text>
        {place.food.map(({ name, icon }) => (
          <NearbyLine key={name} icon={icon} text={name} />
        ))}
      </View>
      <View style={styles.divider} />
      <View style={styles.column}>
        <View style={styles.row}>
          <Icon name="check-circle" size={20} color={colors.green} />
          <Text variant="name" style={{ flexShrink: 1 }}>
            {t.see}
          </Text>
        </View>
        {place.sights.map((name) => (
          <NearbyLine key={name} icon="place" text={name} />
        ))}
      </View>
    </Card>
  );
}

function NearbyLine({ icon, text }: { icon: IconName; text: string }) {
  const tc = useTc();
  return (
    <View style={styles.line}>
      <Icon name={icon} size={18} />
      <Text variant="sub" style={{ flex: 1 }}>
        {tc(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  columns: { flexDirection: 'row', padding: space.l, gap: space.m },
  column: { flexGrow: 1, flexBasis: 0, gap: 10 },
  divider: { width: 1, backgroundColor: colors.line },
});
