import { StyleSheet, View } from 'react-native';

import { MYTH_COLORS } from '@/components/myths/mythColors';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useMythStore } from '@/stores/useMythStore';
import { radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** Tells whether the player has visited the place and read its legend. */
export function PlaceStatusLabels({ placeSlug }: { placeSlug: string }) {
  const { visited, legendRead } = useLanguageStore((state) => state.t.myths);
  const isVisited = useMythStore((state) => state.isPlaceVisited(placeSlug));
  const isRead = useMythStore((state) => state.isLegendRead(placeSlug));
  return (
    <View style={styles.labels}>
      {isVisited && <StatusLabel icon="check-circle" text={visited} color={MYTH_COLORS.green} />}
      {isRead && <StatusLabel icon="auto-stories" text={legendRead} color={MYTH_COLORS.lilac} />}
    </View>
  );
}

const StatusLabel = ({ icon, text, color }: { icon: IconName; text: string; color: string }) => (
  <View style={styles.label} testID={`mark-${icon}`}>
    <Icon name={icon} size={18} color={color} />
    <Text variant="subStrong" color={color}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    marginTop: space.m,
  },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.m,
    paddingVertical: 6,
    borderRadius: radius.round,
    backgroundColor: MYTH_COLORS.card,
  },
});
