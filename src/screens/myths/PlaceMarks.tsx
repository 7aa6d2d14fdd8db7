import { StyleSheet, View } from 'react-native';

import { NIGHT } from '@/components/myths/night';
import { Icon, type IconName } from '@/components/ui/Icon';
import { Text } from '@/components/ui/Text';
import { useMythStore } from '@/stores/useMythStore';
import { radius, space } from '@/theme';
import { useLanguageStore } from '@/translations/useLanguageStore';

/** What the player has done here. */
export function PlaceMarks({ placeSlug }: { placeSlug: string }) {
  const { visited, legendRead } = useLanguageStore((state) => state.t.myths);
  const isVisited = useMythStore((state) => state.isPlaceVisited(placeSlug));
  const isRead = useMythStore((state) => state.isLegendRead(placeSlug));
  return (
    <View style={styles.marks}>
      {isVisited && <Mark icon="check-circle" text={visited} color={NIGHT.green} />}
      {isRead && <Mark icon="auto-stories" text={legendRead} color={NIGHT.lilac} />}
    </View>
  );
}

const Mark = ({ icon, text, color }: { icon: IconName; text: string; color: string }) => (
  <View style={styles.mark} testID={`mark-${icon}`}>
    <Icon name={icon} size={18} color={color} />
    <Text kind="subStrong" color={color}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  marks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.s,
    marginTop: space.m,
  },
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.m,
    paddingVertical: 6,
    borderRadius: radius.round,
    backgroundColor: NIGHT.card,
  },
});
